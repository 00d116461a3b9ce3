import type { ColourwayName } from './colours';
import type { Kind } from './kinds';
import type { MaterialId } from './materials';
import type { Gender } from './types';

/** One model of a brand, sold in several colours. */
export interface Line {
  id: string;
  brandId: string;
  name: string;
  kind: Kind;
  gender: Gender;
  euros: number;
  materialId: MaterialId;
  colours: ColourwayName[];
}

type Row = [
  name: string,
  kind: Kind,
  gender: Gender,
  euros: number,
  materialId: MaterialId,
  ...colours: ColourwayName[],
];

/**
 * Products are numbered by their place in here, and links, tests and stored baskets name them by number:
 * add new models at the end of a brand and new colours at the end of a row.
 */
const LINES: Record<number, Row[]> = {
  101: [
    ['Halden Low', 'low', 'UNISEX', 119, 'leather', 'Glacier', 'Paper', 'Court Green', 'Domino', 'Bone', 'Ink'],
    ['Halden High', 'high', 'UNISEX', 139, 'leather', 'Domino', 'Cherry', 'Harbour', 'Sage', 'Paper'],
    ['Vester Court', 'low', 'MEN', 99, 'suede', 'Harbour', 'Pine', 'Bordeaux', 'Cement', 'Hazel'],
    ['Skagen 74', 'low', 'WOMEN', 109, 'leather', 'Blush', 'Oat Milk', 'Gumdrop', 'Mint Tea', 'Lilac Haze'],
    ['Halden Mini', 'low', 'KIDS', 65, 'leather', 'Paper', 'Glacier', 'Bubblegum'],
  ],
  102: [
    ['Alisea 4', 'runner', 'MEN', 149, 'mesh', 'Tangerine', 'Graphite', 'Cobalt', 'Fog', 'Orca'],
    ['Alisea 4', 'runner', 'WOMEN', 149, 'mesh', 'Neon Reef', 'Lilac Haze', 'Blush', 'Glacier', 'Mint Tea'],
    ['Brezza Racer', 'runner', 'UNISEX', 189, 'mesh', 'Neon Reef', 'Saffron', 'Silver Lining'],
    ['Borea Trail', 'trail', 'UNISEX', 159, 'mesh', 'Pine', 'Cement', 'Lagoon', 'Tangerine'],
    ['Levante Kids', 'runner', 'KIDS', 69, 'mesh', 'Carnival', 'Cobalt', 'Bubblegum'],
  ],
  103: [
    ['Ridgeback Trail', 'trail', 'MEN', 169, 'nylon', 'Olive Grove', 'Ink', 'Terracotta', 'Rain Cloud'],
    ['Squall Shell', 'jacket', 'MEN', 199, 'nylon', 'Lagoon', 'Olive Grove', 'Ink', 'Saffron'],
    ['Squall Shell', 'jacket', 'WOMEN', 199, 'nylon', 'Sage', 'Plum', 'Butter', 'Harbour'],
    ['Cairn Pack 24', 'backpack', 'UNISEX', 119, 'nylon', 'Pine', 'Graphite', 'Tangerine'],
    ['Scree Cargo', 'cargo', 'MEN', 109, 'nylon', 'Dune', 'Graphite', 'Olive Grove'],
  ],
  104: [
    ['Kickturn', 'skate', 'UNISEX', 85, 'suede', 'Midnight Gum', 'Orca', 'Pine', 'Washed Denim', 'Saffron', 'Cherry'],
    ['Kickturn High', 'high', 'UNISEX', 95, 'canvas', 'Orca', 'Night Ferry', 'Moss Camo'],
    ['Slappy Pro', 'skate', 'MEN', 95, 'suede', 'Espresso', 'Cement', 'Harbour', 'Plum'],
    ['Curb Tee', 'tshirt', 'MEN', 35, 'cotton', 'Paper', 'Ink', 'Washed Denim', 'Saffron'],
    ['Curb Hoodie', 'hoodie', 'MEN', 85, 'fleece', 'Ink', 'Cement', 'Bordeaux'],
  ],
  105: [
    ['Odila', 'low', 'WOMEN', 125, 'leather', 'Paper', 'Blush', 'Butter', 'Gumdrop', 'Sage', 'Silver Lining'],
    ['Odila Platform', 'chunky', 'WOMEN', 145, 'leather', 'Paper', 'Lilac Haze', 'Oat Milk', 'Domino'],
    ['Serafine High', 'high', 'WOMEN', 149, 'suede', 'Bone', 'Blush', 'Bordeaux', 'Rain Cloud'],
    ['Liv Runner', 'runner', 'WOMEN', 135, 'mesh', 'Bone', 'Butter', 'Silver Lining', 'Plum'],
  ],
  106: [
    ['Scala One', 'chunky', 'UNISEX', 169, 'mesh', 'Silver Lining', 'Cement', 'Carnival', 'Graphite', 'Sunday Market'],
    ['Scala Two', 'chunky', 'MEN', 179, 'leather', 'Fog', 'Dune', 'Night Ferry', 'Orca'],
    ['Volta', 'chunky', 'WOMEN', 165, 'mesh', 'Bubblegum', 'Glacier', 'Neon Reef', 'Bone'],
  ],
  107: [
    ['Foreman 6', 'boot', 'MEN', 219, 'leather', 'Hazel', 'Espresso', 'Ink', 'Bordeaux'],
    ['Foreman 6', 'boot', 'WOMEN', 209, 'leather', 'Dune', 'Ink', 'Bordeaux', 'Blush'],
    ['Kiln Chukka', 'boot', 'UNISEX', 179, 'suede', 'Dune', 'Pine', 'Harbour'],
    ['Tack Belt', 'belt', 'UNISEX', 45, 'leather', 'Espresso', 'Ink', 'Hazel'],
  ],
  108: [
    ['Deckhand Hoodie', 'hoodie', 'UNISEX', 99, 'fleece', 'Harbour', 'Fog', 'Terracotta', 'Pine', 'Oat Milk', 'Ink'],
    ['Deckhand Crew', 'sweatshirt', 'UNISEX', 89, 'fleece', 'Washed Denim', 'Bone', 'Cherry', 'Harbour'],
    ['Winch Cargo', 'cargo', 'MEN', 95, 'canvas', 'Olive Grove', 'Ink', 'Dune', 'Harbour'],
    ['Dockside Jeans', 'jeans', 'MEN', 99, 'denim', 'Washed Denim', 'Ink', 'Harbour'],
    ['Slipway Shorts', 'shorts', 'MEN', 55, 'canvas', 'Dune', 'Harbour', 'Terracotta'],
    ['Mooring Beanie', 'beanie', 'UNISEX', 32, 'wool', 'Saffron', 'Harbour', 'Cement', 'Cherry'],
  ],
  109: [
    ['Night Fern Tee', 'tshirt', 'UNISEX', 42, 'cotton', 'Ink', 'Paper', 'Sage', 'Lilac Haze', 'Butter'],
    ['Orchid Signal Tee', 'tshirt', 'WOMEN', 42, 'cotton', 'Blush', 'Paper', 'Plum'],
    ['Root System Hoodie', 'hoodie', 'UNISEX', 110, 'fleece', 'Plum', 'Moss Camo', 'Mint Tea'],
    ['Spore Longsleeve', 'longsleeve', 'MEN', 52, 'cotton', 'Bone', 'Ink', 'Terracotta'],
    ['Greenhouse Tote', 'tote', 'UNISEX', 29, 'canvas', 'Oat Milk', 'Ink', 'Sage'],
  ],
  110: [
    ['Ame Parka', 'jacket', 'UNISEX', 249, 'nylon', 'Rain Cloud', 'Ink', 'Bone'],
    ['Kiri Sweat', 'sweatshirt', 'UNISEX', 115, 'cotton', 'Fog', 'Sage', 'Rain Cloud'],
    ['Nami Trousers', 'cargo', 'WOMEN', 119, 'cotton', 'Bone', 'Ink', 'Rain Cloud'],
    ['Tsuyu Tee', 'tshirt', 'MEN', 49, 'cotton', 'Fog', 'Harbour', 'Dune'],
    ['Furoshiki Bag', 'tote', 'WOMEN', 69, 'canvas', 'Rain Cloud', 'Bone', 'Bordeaux'],
  ],
  111: [
    ['Fjallgard Puffer', 'puffer', 'MEN', 259, 'nylon', 'Saffron', 'Ink', 'Pine', 'Night Ferry'],
    ['Fjallgard Puffer', 'puffer', 'WOMEN', 259, 'nylon', 'Bone', 'Blush', 'Ink', 'Lilac Haze'],
    ['Hearth Fleece', 'sweatshirt', 'UNISEX', 95, 'fleece', 'Oat Milk', 'Pine', 'Terracotta'],
    ['Lodge Beanie', 'beanie', 'UNISEX', 35, 'wool', 'Bone', 'Pine', 'Plum', 'Ink'],
    ['Minifjall Puffer', 'puffer', 'KIDS', 119, 'nylon', 'Cherry', 'Cobalt', 'Saffron'],
  ],
  112: [
    ['Block 7 Jersey', 'tshirt', 'UNISEX', 69, 'mesh', 'Cobalt', 'Carnival', 'Cherry'],
    ['Stairwell Track Top', 'jacket', 'UNISEX', 95, 'nylon', 'Cherry', 'Cobalt', 'Pine', 'Ink'],
    ['Stairwell Joggers', 'joggers', 'MEN', 75, 'nylon', 'Ink', 'Cobalt', 'Fog', 'Pine'],
    ['Courtyard Shorts', 'shorts', 'MEN', 45, 'mesh', 'Cobalt', 'Ink', 'Cherry'],
    ['Balcony Cap', 'cap', 'UNISEX', 32, 'canvas', 'Cobalt', 'Cherry', 'Paper'],
  ],
  113: [
    ['Plié Leggings', 'leggings', 'WOMEN', 69, 'stretch', 'Ink', 'Sage', 'Plum', 'Lagoon', 'Terracotta'],
    ['Arc Top', 'croptop', 'WOMEN', 45, 'stretch', 'Ink', 'Sage', 'Blush', 'Lilac Haze', 'Terracotta'],
    ['Barre Hoodie', 'hoodie', 'WOMEN', 89, 'fleece', 'Blush', 'Oat Milk', 'Lilac Haze', 'Fog'],
    ['Relevé Joggers', 'joggers', 'WOMEN', 79, 'fleece', 'Oat Milk', 'Fog', 'Blush', 'Ink'],
    ['Tempo Shorts', 'shorts', 'WOMEN', 42, 'stretch', 'Ink', 'Bubblegum', 'Lagoon'],
  ],
  114: [
    ['Tuesday Dress', 'dress', 'WOMEN', 129, 'viscose', 'Terracotta', 'Ink', 'Sage', 'Butter', 'Harbour', 'Blush'],
    ['Ferry Dress', 'dress', 'WOMEN', 149, 'cotton', 'Cobalt', 'Bordeaux', 'Bone', 'Pine'],
    ['Pleat Walk Skirt', 'skirt', 'WOMEN', 95, 'viscose', 'Plum', 'Oat Milk', 'Pine', 'Silver Lining'],
    ['Library Jeans', 'jeans', 'WOMEN', 99, 'denim', 'Washed Denim', 'Oat Milk', 'Ink'],
    ['Corner Bag', 'crossbody', 'WOMEN', 85, 'leather', 'Hazel', 'Ink', 'Butter', 'Bordeaux'],
  ],
  115: [
    ['Isla Dress', 'dress', 'WOMEN', 109, 'viscose', 'Tangerine', 'Lagoon', 'Sunday Market', 'Bubblegum'],
    ['Isla Skirt', 'skirt', 'WOMEN', 79, 'viscose', 'Saffron', 'Sunday Market', 'Lagoon'],
    ['Mercato Shorts', 'shorts', 'MEN', 49, 'nylon', 'Lagoon', 'Tangerine', 'Sunday Market'],
    ['Mercato Top', 'croptop', 'WOMEN', 39, 'viscose', 'Tangerine', 'Sunday Market', 'Paper'],
    ['Sole Bucket', 'bucket', 'UNISEX', 35, 'canvas', 'Sunday Market', 'Butter', 'Lagoon'],
  ],
  116: [
    ['Drift Slide', 'slide', 'UNISEX', 39, 'foam', 'Ink', 'Bone', 'Sage', 'Cobalt', 'Tangerine'],
    ['Pillow Slide', 'slide', 'WOMEN', 45, 'foam', 'Blush', 'Butter', 'Lilac Haze', 'Paper'],
    ['Estuary Sandal', 'sandal', 'UNISEX', 75, 'nylon', 'Ink', 'Olive Grove', 'Terracotta'],
    ['Estuary Sandal', 'sandal', 'WOMEN', 75, 'leather', 'Hazel', 'Bone', 'Lagoon'],
    ['Splash Slide', 'slide', 'KIDS', 25, 'foam', 'Saffron', 'Neon Reef'],
  ],
  117: [
    ['Alderman Cap', 'cap', 'UNISEX', 38, 'cotton', 'Harbour', 'Pine', 'Bone', 'Ink', 'Bordeaux'],
    ['Paperboy Cap', 'cap', 'WOMEN', 36, 'cotton', 'Blush', 'Butter', 'Oat Milk'],
    ['Drizzle Bucket', 'bucket', 'UNISEX', 42, 'nylon', 'Ink', 'Olive Grove', 'Rain Cloud'],
    ['Chimney Beanie', 'beanie', 'UNISEX', 34, 'wool', 'Ink', 'Terracotta', 'Sage', 'Fog'],
  ],
  118: [
    ['Frond 18', 'backpack', 'UNISEX', 95, 'nylon', 'Ink', 'Sage', 'Harbour', 'Saffron', 'Bone'],
    ['Spore Sling', 'crossbody', 'UNISEX', 49, 'nylon', 'Ink', 'Olive Grove', 'Cobalt', 'Tangerine'],
    ['Canopy Tote', 'tote', 'UNISEX', 65, 'canvas', 'Pine', 'Oat Milk', 'Terracotta'],
    ['Leaf Wallet', 'wallet', 'UNISEX', 39, 'leather', 'Hazel', 'Ink', 'Pine'],
  ],
  119: [
    ['Daily Crew', 'sock', 'UNISEX', 14, 'cotton', 'Paper', 'Ink', 'Cherry', 'Sage', 'Saffron'],
    ['Long Run Crew', 'sock', 'UNISEX', 18, 'wool', 'Cobalt', 'Fog', 'Tangerine'],
    ['Sunday Crew', 'sock', 'WOMEN', 15, 'cotton', 'Blush', 'Lilac Haze', 'Carnival'],
  ],
  120: [
    ['Lido', 'sunglasses', 'UNISEX', 119, 'acetate', 'Espresso', 'Ink', 'Olive Grove', 'Cherry'],
    ['Matinee', 'sunglasses', 'WOMEN', 129, 'acetate', 'Hazel', 'Ink', 'Blush', 'Lagoon'],
  ],
  121: [
    ['Plainface 38', 'watch', 'UNISEX', 149, 'steel', 'Espresso', 'Ink', 'Harbour', 'Sage'],
    ['Plainface 32', 'watch', 'WOMEN', 139, 'steel', 'Blush', 'Bone', 'Bordeaux'],
  ],
  122: [
    ['Puddle Boot', 'wellington', 'KIDS', 55, 'foam', 'Saffron', 'Cobalt', 'Cherry'],
    ['Bramble Hoodie', 'hoodie', 'KIDS', 45, 'cotton', 'Sage', 'Tangerine', 'Cobalt'],
    ['Hopscotch Tee', 'tshirt', 'KIDS', 22, 'cotton', 'Butter', 'Glacier', 'Cherry', 'Mint Tea'],
    ['Conker Joggers', 'joggers', 'KIDS', 35, 'cotton', 'Harbour', 'Fog', 'Terracotta'],
    ['First Bell Pack', 'backpack', 'KIDS', 49, 'nylon', 'Carnival', 'Cobalt', 'Bubblegum'],
    ['Tadpole Cap', 'cap', 'KIDS', 22, 'cotton', 'Saffron', 'Mint Tea'],
    ['Skiff Shorts', 'shorts', 'KIDS', 25, 'cotton', 'Lagoon', 'Cherry'],
    ['Skip Dress', 'dress', 'KIDS', 39, 'cotton', 'Sunday Market', 'Bubblegum'],
  ],
  123: [
    ['Lane One', 'skate', 'UNISEX', 65, 'canvas', 'Paper', 'Ink', 'Cherry', 'Harbour', 'Butter', 'Mint Tea'],
    ['Lane One High', 'high', 'UNISEX', 72, 'canvas', 'Orca', 'Paper', 'Saffron', 'Harbour', 'Bordeaux'],
    ['Lane Kids', 'skate', 'KIDS', 42, 'canvas', 'Cherry', 'Cobalt', 'Butter'],
  ],
  124: [
    ['Rescue Kit', 'care', 'UNISEX', 24, 'plantBased', 'Mint Tea', 'Cobalt'],
    ['Gift Card', 'giftcard', 'UNISEX', 50, 'digital', 'Cobalt', 'Cherry', 'Butter'],
  ],
};

export const lines: Line[] = Object.entries(LINES).flatMap(([brandId, rows]) =>
  rows.map(([name, kind, gender, euros, materialId, ...colours], index) => ({
    id: `${brandId}${String(index + 1).padStart(2, '0')}`,
    brandId,
    name,
    kind,
    gender,
    euros,
    materialId,
    colours,
  })),
);
