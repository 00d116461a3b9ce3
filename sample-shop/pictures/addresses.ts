import { isFootwear, type Kind } from '../data/kinds';
import type { Product } from '../data/types';

/** How a product stands in its picture. The first one is the cover. */
export type Angle = 'side' | 'inside' | 'top' | 'back' | 'sole' | 'front' | 'detail' | 'pair';

const SHOE: Angle[] = ['side', 'pair', 'top', 'back', 'sole', 'inside'];
const FOOTBED: Angle[] = ['side', 'pair', 'top', 'sole'];
const CLOTHING: Angle[] = ['front', 'back', 'detail'];
const THING: Angle[] = ['front', 'detail'];

export function anglesOf(kind: Kind): Angle[] {
  if (kind === 'slide' || kind === 'sandal') return FOOTBED;
  if (isFootwear(kind)) return SHOE;
  switch (kind) {
    case 'cap':
    case 'beanie':
    case 'bucket':
    case 'backpack':
    case 'crossbody':
    case 'tote':
    case 'sock':
    case 'sunglasses':
    case 'watch':
    case 'wallet':
    case 'belt':
    case 'care':
    case 'giftcard':
      return THING;
    default:
      return CLOTHING;
  }
}

/** Widths of the three sizes that the shop offers each product picture in. */
export const WIDTHS = { small: 200, medium: 500, large: 1000 };

/** Paths below the shop's address; `width` is only a hint, since the drawings are sharp at any size. */
export const productPicture = (productId: string, angle: Angle, width = WIDTHS.medium) =>
  `/img/product/${productId}/${angle}.svg?w=${width}`;

/** Women see most products on the foot or from their other side first. */
export const coverWomanAngle = ({ kind }: Product): Angle => {
  const [first, second] = anglesOf(kind);
  return first === 'side' && second ? second : (first ?? 'front');
};

export const brandPicture = (brandId: string) => `/img/brand/${brandId}.svg`;
export const categoryPicture = (categoryId: string) => `/img/category/${categoryId}.svg`;
export const outfitPicture = (outfitId: string) => `/img/outfit/${outfitId}.svg`;
/** Campaigns, releases, gift guide, club: designed pictures by name, at a shape such as "square", "tall" or "wide". */
export const scenePicture = (scene: string, shape: 'square' | 'tall' | 'wide' = 'square') =>
  `/img/scene/${scene}/${shape}.svg`;

/** A staged picture of a shoe that is released; `number` counts the release's pictures from 0. */
export const releasePicture = (productId: string, number: number) => `/img/release/${productId}/${number}.svg`;

/** Somebody in an outfit of the shop, for profiles and public lists. */
export const personPicture = (number: number) => `/img/person/${number}.svg`;
