import { fonts } from 'core-theme';

/** Straight into the browser's register: the package writes style sheets and measures texts, which keeps the start busy. */
async function load() {
  const faces = Object.entries(fonts).map(([family, url]) => new FontFace(family, `url("${url}")`));
  for (const face of faces) document.fonts.add(face);
  await Promise.all(faces.map((face) => face.load()));
}

let loading: Promise<void> | undefined;

export function fontLoader() {
  loading ??= load();
  return loading;
}
