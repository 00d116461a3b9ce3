import { findProduct } from '../data/catalogue';
import { findOutfit, type Outfit } from '../data/outfits';
import type { Product } from '../data/types';
import { type BackdropName, backdrops, type Scheme } from './backdrops';
import { drawCutout, picture } from './draw';
import { moved, Palette } from './paint';
import { lookOf } from './styles';

const GROUNDS: [BackdropName, Scheme][] = [
  ['sun', ['#e8dfd0', '#f4b183', '#8a5a3c']],
  ['arches', ['#dfe6e0', '#9fb8a5', '#f3f1e6']],
  ['blocks', ['#f3ede2', '#c9d6e6', '#ffffff']],
  ['plain', ['#f1ebe2', '#e7c65a', '#d9572b']],
  ['sun', ['#c9d4e0', '#f2efe9', '#5f7d9c']],
  ['arches', ['#f2dfd7', '#e0a596', '#f9f0e4']],
  ['waves', ['#dce9ec', '#6fa3a8', '#f7d9a0']],
  ['plain', ['#ece7f2', '#b9a7dc', '#f4e08a']],
  ['blocks', ['#e9e4da', '#b7c4a6', '#f8f4ea']],
];

type Slot = 'head' | 'top' | 'bottom' | 'whole' | 'feet' | 'side';

function slotOf({ kind }: Product): Slot {
  switch (kind) {
    case 'cap':
    case 'beanie':
    case 'bucket':
      return 'head';
    case 'dress':
      return 'whole';
    case 'cargo':
    case 'joggers':
    case 'jeans':
    case 'shorts':
    case 'leggings':
    case 'skirt':
      return 'bottom';
    case 'low':
    case 'high':
    case 'chunky':
    case 'runner':
    case 'skate':
    case 'boot':
    case 'wellington':
      return 'feet';
    case 'backpack':
    case 'crossbody':
    case 'tote':
    case 'sunglasses':
      return 'side';
    default:
      return 'top';
  }
}

type Place = [x: number, y: number, size: number, turn: number];

/**
 * Clothes are laid out as they are worn, and stay in the middle half of the picture, since narrow previews cut the rest
 * off. Every second outfit is a little less tidy.
 */
const PLACES: Record<Slot, [Place, Place]> = {
  head: [
    [500, 104, 210, 0],
    [690, 150, 250, 10],
  ],
  bottom: [
    [500, 650, 540, 0],
    [560, 640, 560, 6],
  ],
  top: [
    [500, 360, 500, 0],
    [430, 340, 540, -6],
  ],
  whole: [
    [500, 440, 690, 0],
    [470, 420, 720, -5],
  ],
  feet: [
    [500, 880, 226, 180],
    [330, 800, 330, -10],
  ],
  side: [
    [752, 560, 300, 6],
    [770, 300, 300, 10],
  ],
};

const ORDER: Slot[] = ['bottom', 'whole', 'top', 'head', 'side', 'feet'];

function drawPieces({ pieces }: Outfit, isLoose: boolean, palette: Palette) {
  const worn = pieces.flatMap(({ productId }) => findProduct(productId) ?? []);
  return ORDER.flatMap((slot) => worn.filter((product) => slotOf(product) === slot)).map((product) => {
    const slot = slotOf(product);
    const [x, y, size, turn] = PLACES[slot][isLoose ? 1 : 0];
    return moved(
      `translate(${x} ${y}) rotate(${turn}) scale(${size / 1000}) translate(-500 -500)`,
      drawCutout(lookOf(product), slot === 'feet' ? (isLoose ? 'side' : 'top') : 'front', palette),
    );
  });
}

/** The pieces of an outfit, laid out on a coloured ground. */
export function drawOutfit(id: string) {
  const outfit = findOutfit(id);
  if (!outfit) return undefined;
  const number = Number(id);
  const [backdrop, scheme] = GROUNDS[(number * 4) % GROUNDS.length] ?? ['sun', ['#e8dfd0', '#f4b183', '#8a5a3c']];
  const palette = new Palette();
  const ground = backdrops[backdrop](1000, 1000, scheme, palette);
  return picture(1000, 1000, palette, ground, ...drawPieces(outfit, number % 2 === 0, palette));
}
