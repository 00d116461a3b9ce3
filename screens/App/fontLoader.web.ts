import { type FontFace as Face, fonts } from 'core-theme';

/** What nearly all texts are set in. A browser fetches the other faces when a text first needs them. */
const COMMON: readonly string[] = [
  'NeueRegular',
  'NeueMedium',
  'NeueBold',
  'NeueHeavy',
  'OrvekCondensed',
] satisfies Face[];

/** Straight into the browser's register: the package writes style sheets and measures texts, which keeps the start busy. */
async function load() {
  const faces = Object.entries(fonts).map(
    ([family, url]) => new FontFace(family, `url("${url}")`, { display: 'swap' }),
  );
  for (const face of faces) document.fonts.add(face);
  await Promise.all(faces.filter(({ family }) => COMMON.includes(family)).map((face) => face.load()));
}

let loading: Promise<void> | undefined;

export function fontLoader() {
  loading ??= load();
  return loading;
}
