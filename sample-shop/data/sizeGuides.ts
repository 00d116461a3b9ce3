/*
 * Turns a product into its size guide: a drawing, a titled table and advice on measuring.
 * `sizeGuideOf` chooses the table by size type, and its inner `guide` adds what follows from the
 * product itself, namely the final drawing and the advice for feet or for the body. Shoe tables
 * come from `sizesFor` and follow any change made there. The other tables repeat their size names
 * here, so a size added to those types in `sizes.ts` has to be added here as well.
 */
import { sizesFor } from './sizes';
import { type Text, text } from './text';
import type { Product } from './types';

export interface SizeGuide {
  /** The app's own drawing of what to measure. */
  image: string;
  title: Text;
  columns: Text[];
  /**
   * One row per size, with as many cells as `columns` and in the same order. The cells are plain
   * strings, the same in each language.
   */
  rows: string[][];
  information: { title: Text; text: Text }[];
  /**
   * Empty except for shoes, while `information` has one entry in each guide.
   */
  notes: { title: Text; text: Text }[];
}

const column = {
  size: text('Size', 'Velikost', 'Größe', 'Veľkosť'),
  chest: text('Chest', 'Hrudník', 'Brust', 'Hrudník'),
  waist: text('Waist', 'Pas', 'Taille', 'Pás'),
  hips: text('Hips', 'Boky', 'Hüfte', 'Boky'),
  height: text('Height', 'Výška', 'Körpergröße', 'Výška'),
  head: text('Head', 'Hlava', 'Kopf', 'Hlava'),
  inseam: text('Inseam', 'Vnitřní délka', 'Schrittlänge', 'Vnútorná dĺžka'),
};

const measure = {
  title: text('How to measure', 'Jak se měřit', 'So misst du richtig', 'Ako sa merať'),
  text: text(
    'Measure close to the body, without pulling the tape tight. Between two sizes, take the larger one.',
    'Měřte těsně u těla, ale metr neutahujte. Mezi dvěma velikostmi zvolte větší.',
    'Miss nah am Körper, ohne das Band festzuziehen. Zwischen zwei Größen nimm die größere.',
    'Merajte tesne pri tele, ale meter neuťahujte. Medzi dvoma veľkosťami zvoľte väčšiu.',
  ),
};

const foot = {
  title: text('Measure in the evening', 'Měřte večer', 'Miss abends', 'Merajte večer'),
  text: text(
    'Feet grow a little over the day. Stand on a sheet of paper, mark heel and toe, and add half a centimetre.',
    'Nohy během dne trochu narostou. Postavte se na papír, označte patu a špičku a přidejte půl centimetru.',
    'Füße wachsen über den Tag. Stell dich auf ein Blatt, markiere Ferse und Zehe und gib einen halben Zentimeter dazu.',
    'Nohy cez deň trochu narastú. Postavte sa na papier, označte pätu a špičku a pridajte pol centimetra.',
  ),
};

/**
 * The order counts: `rising` uses a name's position as the number of steps above the smallest
 * size.
 */
const NAMES = ['XS', 'S', 'M', 'L', 'XL', 'XXL'];
/**
 * Each pair holds the lower bound of the smallest size and the width of a range. With [78, 5], XS
 * gets 78–83, S gets 83–88 and XXL, at index 5, gets 103–108. Neighbouring sizes share a bound,
 * which is where the advice to take the larger one applies.
 */
const rising = (names: string[], ...measures: [first: number, step: number][]) =>
  names.map((name, index) => [
    name,
    ...measures.map(([first, step]) => `${first + index * step}–${first + (index + 1) * step}`),
  ]);

const wide = {
  title: text('Wide feet?', 'Širší chodidlo?', 'Breiter Fuß?', 'Širšie chodidlo?'),
  text: text(
    'Take half a size more: leather gives way, seams don’t.',
    'Zvolte o půl čísla větší: kůže povolí, švy ne.',
    'Nimm eine halbe Größe mehr: Leder gibt nach, Nähte nicht.',
    'Zvoľte o pol čísla väčšie: koža povolí, švy nie.',
  ),
};

/** Swimwear and the smallest children have drawings of their own. */
function drawingOf({ gender, kind, materialId }: Product, usual: string) {
  // Kind and material together mark swimwear. Gender plays no part for the crop top, but nylon
  // shorts must be for MEN: unisex ones keep the usual drawing.
  if (kind === 'croptop' && materialId === 'viscose') return 'Women’s Bikiny';
  if (kind === 'shorts' && materialId === 'nylon' && gender === 'MEN') return 'Men’s Swimming Bottoms';
  return gender === 'KIDS' && kind === 'dress' ? 'Toodler' : usual;
}

/**
 * Kinds of clothing whose table has a chest column. Apparel of a kind that is not listed gets the
 * table and the title for bottoms, so a new upper-body kind belongs here too.
 */
const TOPS = ['tshirt', 'longsleeve', 'hoodie', 'sweatshirt', 'jacket', 'puffer', 'dress', 'croptop'];

/** Null where one size fits all. */
export function sizeGuideOf(product: Product): SizeGuide | null {
  const { gender, kind, sizeType } = product;
  // Reads `product` and `sizeType` from the enclosing call, so a branch passes only what differs.
  // The `image` it is given is just a proposal, which `drawingOf` may replace.
  const guide = (image: string, title: Text, columns: Text[], rows: string[][]): SizeGuide => ({
    image: drawingOf(product, image),
    title,
    columns,
    rows,
    information: [sizeType === 'footwear' ? foot : measure],
    notes: sizeType === 'footwear' ? [wide] : [],
  });
  // Unisex clothing counts as men's here, in the drawing as well as in the measures.
  const isWomens = gender === 'WOMEN';
  switch (sizeType) {
    case 'footwear': {
      // Drops the ids and keeps, for each size, its list of system names and values. Gender
      // decides how many rows there are: women's shoes give eight, from EU 36 to EU 42.
      const sizes = sizesFor(sizeType, gender).map(({ sizes }) => sizes);
      // The first size supplies the column titles, EU, UK, US and CM, since each row lists the
      // same systems in the same order. Without any sizes the table would have no columns instead
      // of failing.
      const systems = (sizes[0] ?? []).map(({ name }) => text(name));
      return guide(
        kind === 'slide' || kind === 'sandal' ? 'Insole' : 'footwear',
        text('Shoe sizes', 'Velikosti bot', 'Schuhgrößen', 'Veľkosti topánok'),
        systems,
        sizes.map((row) => row.map(({ value }) => value)),
      );
    }
    case 'apparel':
      return TOPS.includes(kind)
        ? guide(
            isWomens ? 'Women’s Tops' : 'Men’s Tops',
            text('Tops', 'Vrchní díly', 'Oberteile', 'Vrchné diely'),
            [column.size, column.chest, column.waist, column.hips],
            isWomens ? rising(NAMES, [78, 5], [60, 5], [84, 5]) : rising(NAMES, [86, 6], [70, 6], [86, 6]),
          )
        : guide(
            isWomens ? 'Women’s Bottoms' : 'Men’s Bottoms',
            text('Bottoms', 'Spodní díly', 'Hosen und Röcke', 'Spodné diely'),
            [column.size, column.waist, column.hips],
            isWomens ? rising(NAMES, [60, 5], [84, 5]) : rising(NAMES, [70, 6], [86, 6]),
          );
    // Waist and inseam follow from the position in the list, not from the name. Size 30 stands at
    // index 2, so its waist is 66 + 2 * 5 = 76 and its inseam 78 + 2 = 80. A size inserted in the
    // middle would shift the measures of those after it.
    case 'bottom':
      return guide(
        isWomens ? 'Women’s Bottoms' : 'Men’s Bottoms',
        text('Trousers', 'Kalhoty', 'Hosen', 'Nohavice'),
        [column.size, column.waist, column.inseam],
        ['26', '28', '30', '32', '34', '36', '38'].map((name, index) => [name, `${66 + index * 5}`, `${78 + index}`]),
      );
    // The name is itself the upper end of the height, and the chest follows from the position: 116
    // gives a height of 110–116 and, at index 1, a chest of 61.
    case 'kids':
      return guide(
        'Kids',
        text('Kids’ clothing', 'Dětské oblečení', 'Kinderkleidung', 'Detské oblečenie'),
        [column.size, column.height, column.chest],
        ['104', '116', '128', '140', '152', '164'].map((name, index) => [
          name,
          `${Number(name) - 6}–${name}`,
          `${56 + index * 5}`,
        ]),
      );
    case 'cap':
      return guide(
        'cap',
        text('Hats', 'Čepice', 'Mützen', 'Čiapky'),
        [column.size, column.head],
        [
          ['S/M', '54–57'],
          ['L/XL', '58–61'],
        ],
      );
    // Socks and one-size products end up here, as would a new size type without a branch of its
    // own.
    default:
      return null;
  }
}
