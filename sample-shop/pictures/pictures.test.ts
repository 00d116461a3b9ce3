import { campaigns } from '../data/campaigns';
import { brands, categories, products } from '../data/catalogue';
import { KINDS } from '../data/kinds';
import { outfits } from '../data/outfits';
import {
  anglesOf,
  brandPicture,
  categoryPicture,
  outfitPicture,
  personPicture,
  productPicture,
  releasePicture,
  scenePicture,
} from './addresses';
import { servePicture } from './serve';
import { lookOf } from './styles';

const read = (address: string) => servePicture(address).body.toString();

/** Faults that make decoders show nothing: tags left open, numbers that are none, paints that are not there. */
function faultsOf(svg: string): string[] {
  const open: string[] = [];
  const faults = /NaN|undefined|null|Infinity/.exec(svg)?.slice() ?? [];
  for (const [tag, closing, name = '', , selfClosing] of svg.matchAll(
    /<(\/?)([a-zA-Z]+)((?:\s[\w:-]+="[^"<>]*")*)(\/?)>/g,
  )) {
    if (closing && open.pop() !== name) faults.push(tag);
    if (!closing && !selfClosing) open.push(name);
  }
  const ids = new Set([...svg.matchAll(/ id="(\w+)"/g)].map(([, id]) => id));
  const used = [...svg.matchAll(/(?:url\(|href=")#(\w+)/g)].map(([, id]) => id);
  const loose = svg.replace(/<[^<>]*>/g, '');
  return [...faults, ...open, ...used.filter((id): id is string => !!id && !ids.has(id)), ...(loose ? [loose] : [])];
}

test.each(KINDS)('a %s is drawn from every angle', (kind) => {
  const looks = new Map(
    products.filter((product) => product.kind === kind).map((product) => [lookOf(product).style, product.id]),
  );
  expect(looks.size).toBeGreaterThan(0);
  const pictures = [...looks.values()].flatMap((id) => anglesOf(kind).map((angle) => read(productPicture(id, angle))));
  expect(pictures.flatMap(faultsOf)).toEqual([]);
});

test('brands, categories, outfits, campaigns, releases and people have pictures', () => {
  const addresses = [
    ...brands.map(({ id }) => brandPicture(id)),
    ...categories.map(({ id }) => categoryPicture(id)),
    ...outfits.map(({ id }) => outfitPicture(id)),
    ...campaigns.map(({ scene }) => scenePicture(scene, 'tall')),
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map((number) => releasePicture('106014', number)),
    ...[1, 2, 16].flatMap((number) => [personPicture(number), `/images/trends/trend-${number}.jpg`]),
  ];
  const isFaulty = (address: string) => servePicture(address).status !== 200 || faultsOf(read(address)).length > 0;
  expect(addresses.filter(isFaulty)).toEqual([]);
});

test('pictures are kept by their readers and refused for names that do not exist', () => {
  const address = productPicture('101011', 'side');
  const { status, headers } = servePicture(address);
  expect([status, headers['content-type']]).toEqual([200, 'image/svg+xml']);
  expect(servePicture(address, { 'if-none-match': headers.etag }).status).toBe(304);
  const missing = [
    'product/101011/front',
    'product/1/side',
    'product/101011/../../x',
    'constructor/toString',
    'brand/1',
  ];
  expect(missing.map((name) => servePicture(`/img/${name}.svg`).status)).toEqual(missing.map(() => 404));
});
