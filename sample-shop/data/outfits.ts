/*
 * Puts together a fixed list of outfits from the catalogue when the module loads, and finds them
 * by id or by a product in them. Each outfit has its own seeded random numbers, so it comes out
 * the same at every start as long as the catalogue and the order of the draws stay as they are.
 */
import { products } from './catalogue';
import type { ColourId } from './colours';
import type { Kind } from './kinds';
import { type Random, randomFrom } from './random';
import type { Product } from './types';

export interface OutfitPiece {
  productId: string;
  /** Stands in for a piece that is no longer sold. */
  isSimilar: boolean;
}

export interface Outfit {
  id: string;
  gender: 'MEN' | 'WOMEN' | 'KIDS';
  /** The piece that the outfit is built around comes first. */
  pieces: OutfitPiece[];
}

/**
 * Outfit n takes the kind at n modulo the length, so the order counts. 'dress' stands twice among
 * seven, which makes it the kind for 6 of the 21 women's outfits.
 */
const TOPS: Record<Outfit['gender'], Kind[]> = {
  MEN: ['hoodie', 'jacket', 'tshirt', 'sweatshirt', 'puffer', 'longsleeve'],
  WOMEN: ['dress', 'jacket', 'hoodie', 'sweatshirt', 'croptop', 'puffer', 'dress'],
  KIDS: ['hoodie', 'tshirt', 'puffer'],
};
/**
 * The lengths differ from those in TOPS so that the pairs vary: 6 tops and 4 bottoms repeat after
 * 12 outfits.
 */
const BOTTOMS: Record<Outfit['gender'], Kind[]> = {
  MEN: ['cargo', 'jeans', 'joggers', 'shorts'],
  WOMEN: ['jeans', 'skirt', 'cargo', 'joggers', 'leggings'],
  KIDS: ['joggers', 'shorts'],
};
const SHOES: Kind[] = ['low', 'high', 'chunky', 'runner', 'skate', 'boot'];
const EXTRAS: Kind[] = ['cap', 'beanie', 'crossbody', 'tote', 'backpack', 'sunglasses', 'bucket'];

/** Colours that may always stand together; of the others an outfit has one. */
const QUIET: ColourId[] = ['white', 'black', 'grey', 'beige', 'navy', 'silver', 'brown', 'olive'];

function createOutfit(gender: Outfit['gender'], number: number, random: Random): Outfit {
  // Children get only products marked KIDS. Unisex products count for adults, except vouchers.
  const isWorn = (product: Product) =>
    product.gender === gender || (product.gender === 'UNISEX' && gender !== 'KIDS' && !product.isVoucher);
  // The one loud colour so far; every take reads it and may set it, so the order of the takes
  // matters.
  let loudColour: ColourId | undefined;
  const take = (kinds: Kind[]) => {
    const offered = products.filter((product) => kinds.includes(product.kind) && isWorn(product));
    const matching = offered.filter(
      ({ colourway: { colour } }) => QUIET.includes(colour) || !loudColour || colour === loudColour,
    );
    // When no colour fits, a clashing piece is better than none, and its colour then becomes the
    // loud one.
    const fitting = matching.length > 0 ? matching : offered;
    // With nothing on offer, between(0, -1) gives 0 and the product is undefined.
    const product = fitting[random.between(0, fitting.length - 1)];
    if (product && !QUIET.includes(product.colourway.colour)) loudColour = product.colourway.colour;
    return product;
  };
  const kindAt = (kinds: Kind[]) => [kinds[number % kinds.length] ?? 'tshirt'] satisfies Kind[];
  const top = take(kindAt(TOPS[gender]));
  const shoes = take(SHOES);
  // A dress needs no bottom. Skipping the take also skips its draw, so the extra gets that number
  // instead.
  const bottom = top?.kind === 'dress' ? undefined : take(kindAt(BOTTOMS[gender]));
  const extra = take(gender === 'KIDS' ? ['cap', 'backpack'] : EXTRAS);
  const pieces = [top, bottom, shoes, extra].filter((product) => product !== undefined);
  // The first women's outfit is '2001'. The check on `index` comes first, so the main piece is
  // never a similar one and uses up no draw.
  return {
    id: `${{ MEN: 1, WOMEN: 2, KIDS: 3 }[gender]}${String(number + 1).padStart(3, '0')}`,
    gender,
    pieces: pieces.map(({ id }, index) => ({ productId: id, isSimilar: index > 0 && random.chance(0.15) })),
  };
}

/**
 * A seed for each outfit means that a higher count adds outfits without changing the earlier ones.
 */
const row = (gender: Outfit['gender'], count: number) =>
  Array.from({ length: count }, (_, number) => createOutfit(gender, number, randomFrom(`outfit ${gender} ${number}`)));

export const outfits: Outfit[] = [...row('MEN', 18), ...row('WOMEN', 21), ...row('KIDS', 6)];

const byId = new Map(outfits.map((outfit) => [outfit.id, outfit]));

export const findOutfit = (id: string) => byId.get(id);

export const outfitsWith = (productId: string) =>
  outfits.filter(({ pieces }) => pieces.some((piece) => piece.productId === productId));
