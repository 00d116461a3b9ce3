import { createHash } from 'node:crypto';
import { gunzipSync, gzipSync } from 'node:zlib';

import { findCategory, findProduct, products } from '../data/catalogue';
import { type Angle, anglesOf } from './addresses';
import { drawBrand } from './brand';
import { type Backdrop, drawProduct } from './draw';
import { drawIcon } from './icons';
import { drawOutfit } from './outfit';
import { drawPerson } from './people';
import { drawRelease } from './release';
import { drawNamedScene } from './scenes';
import { lookOf } from './styles';

export interface PictureAnswer {
  status: number;
  headers: Record<string, string>;
  body: Buffer | string;
}

const BACKDROPS: Backdrop[] = ['studio', 'white', 'none'];

/** A category is shown by its best seller, without a background. */
function drawCategory(id: string) {
  if (!findCategory(id)) return undefined;
  const inside = products.filter(({ categoryIds }) => categoryIds.includes(id));
  const [best] = inside.sort((one, other) => other.popularity - one.popularity);
  return best && drawProduct(lookOf(best), anglesOf(best.kind)[0] ?? 'front', 'none');
}

/** What each kind of picture is drawn by. Whatever the address names must exist, or there is no picture. */
const DRAWERS: Record<string, (name: string, rest: string, query: URLSearchParams) => string | undefined> = {
  product(id, angle, query) {
    const product = findProduct(id);
    const backdrop = BACKDROPS.find((known) => known === (query.get('on') ?? 'studio'));
    const known = product && anglesOf(product.kind).find((candidate): candidate is Angle => candidate === angle);
    return product && known && backdrop && drawProduct(lookOf(product), known, backdrop);
  },
  brand: (id) => drawBrand(id),
  category: (id) => drawCategory(id),
  outfit: (id) => drawOutfit(id),
  scene: (name, shape) => drawNamedScene(name, shape || 'square'),
  icon: (name) => drawIcon(name),
  release: (productId, number) => drawRelease(productId, Number(number)),
  person: (number) => drawPerson(Number(number)),
};

interface Picture {
  /** Squeezed, since all of them are text. */
  body: Buffer;
  tag: string;
}

const KEPT = 1500;
const drawn = new Map<string, Picture>();

function pictureAt(address: string): Picture | undefined {
  const { pathname, searchParams } = new URL(address, 'http://shop');
  const [, kind = '', name = '', rest = ''] =
    pathname.match(/^\/img\/([a-z]+)\/([\w-]+)(?:\/([a-z]+|\d{1,2}))?\.svg$/) ?? [];
  const draw = Object.hasOwn(DRAWERS, kind) ? DRAWERS[kind] : undefined;
  const trend = pathname.match(/^\/images\/trends\/trend-(\d{1,2})(-cut)?\.(?:jpg|png)$/);
  // The wanted width changes nothing in a drawing.
  const key = `${pathname} ${searchParams.get('on') ?? ''}`;
  const kept = drawn.get(key);
  if (kept) return kept;
  const svg = trend ? drawPerson(Number(trend[1]), !!trend[2]) : draw?.(name, rest, searchParams);
  if (!svg) return undefined;
  const picture = { body: gzipSync(svg, { level: 5 }), tag: `"${createHash('sha1').update(svg).digest('base64url')}"` };
  if (drawn.size >= KEPT) drawn.delete(drawn.keys().next().value ?? '');
  drawn.set(key, picture);
  return picture;
}

/**
 * Answers a request for a picture below /img/, drawing it when it is asked for first. The photos below /images/trends/
 * keep the names that the app knows them by, although they are drawings too.
 */
export function servePicture(
  address: string,
  headers: Record<string, string | string[] | undefined> = {},
): PictureAnswer {
  const picture = pictureAt(address);
  if (!picture) return { status: 404, headers: { 'content-type': 'text/plain' }, body: 'There is no such picture.' };
  const caching = { 'cache-control': 'public, max-age=604800', etag: picture.tag, vary: 'accept-encoding' };
  if (headers['if-none-match'] === picture.tag) return { status: 304, headers: caching, body: '' };
  const isSqueezed = String(headers['accept-encoding'] ?? '').includes('gzip');
  return {
    status: 200,
    headers: {
      ...caching,
      'access-control-allow-origin': '*',
      'content-type': 'image/svg+xml',
      ...(isSqueezed && { 'content-encoding': 'gzip' }),
    },
    body: isSqueezed ? picture.body : gunzipSync(picture.body),
  };
}
