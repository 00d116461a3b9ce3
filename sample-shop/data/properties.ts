/*
 * Turns a product into the groups of facts that its page shows in foldable sections. Details,
 * material and care are built first, size and recycling join only for products they suit, and
 * delivery closes the list. A last filter drops groups that have nothing to say. The groups are
 * new objects on each call, while the translated texts for care and fit are shared constants.
 */
import { colours } from './colours';
import { kinds } from './kinds';
import { type MaterialId, materials } from './materials';
import { type Text, text } from './text';
import type { Product } from './types';

/**
 * `description` is for a longer text beside the value; here only the material and the recycling
 * note have one.
 */
interface Item {
  value: Text;
  description?: Text;
}

export interface Property {
  id: string;
  label: Text;
  items: Item[];
}

/** The app has titles for these groups. */
export interface PropertyGroup {
  /**
   * A closed list of names: a group with another name fails the type check.
   */
  name: 'details' | 'materials' | 'cares' | 'size_info' | 'sustainability' | 'delivery';
  properties: Property[];
}

const wipe = text('Wipe with a damp cloth', 'Otřete vlhkým hadříkem', 'Feucht abwischen', 'Utrite vlhkou handričkou');
const cool = text(
  'Wash at 30 °C, inside out',
  'Perte na 30 °C, naruby',
  'Bei 30 °C auf links waschen',
  'Perte na 30 °C, naruby',
);
const brush = text('Brush when dry', 'Za sucha vykartáčujte', 'Trocken ausbürsten', 'Za sucha vykefujte');
const airDry = text(
  'Let it dry in the air',
  'Nechte volně uschnout',
  'An der Luft trocknen lassen',
  'Nechajte voľne uschnúť',
);

/**
 * A material without a row and one with an empty row differ. Without a row, `propertiesOf` falls
 * back to washing and drying in the air, as for nylon. An empty row means that there is no care
 * advice, and the whole group disappears, as for digital.
 */
const CARES: Partial<Record<MaterialId, Text[]>> = {
  leather: [wipe, airDry],
  suede: [brush, airDry],
  canvas: [wipe, airDry],
  mesh: [wipe, airDry],
  foam: [wipe],
  acetate: [wipe],
  steel: [wipe],
  plantBased: [],
  digital: [],
};

/**
 * Each material here gets the text about used bottles, so add one only if that text is true of it.
 */
const RECYCLED: MaterialId[] = ['nylon', 'mesh', 'fleece'];

/**
 * Chosen by the product's size type, not by its kind.
 */
const fit = {
  shoes: text(
    'True to size. Between two sizes, take the larger one.',
    'Sedí podle velikosti. Mezi dvěma zvolte větší.',
    'Fällt normal aus. Zwischen zwei Größen nimm die größere.',
    'Sedí podľa veľkosti. Medzi dvoma zvoľte väčšiu.',
  ),
  clothes: text(
    'Cut with a little room. The model is 178 cm tall and wears M.',
    'Střiženo s trochou volnosti. Model měří 178 cm a má na sobě M.',
    'Etwas weiter geschnitten. Das Model ist 178 cm groß und trägt M.',
    'Strihané s trochou voľnosti. Model meria 178 cm a má na sebe M.',
  ),
};

/** What stands in the product's foldable sections. */
export function propertiesOf(product: Product): PropertyGroup[] {
  const { materialId, sku, colourway, kind, sizeType } = product;
  const material = materials[materialId];
  // The order of this array is the order of the result, and later groups are added at its end.
  const groups: PropertyGroup[] = [
    {
      name: 'details',
      properties: [
        {
          id: 'about',
          label: text('About', 'O produktu', 'Über das Produkt', 'O produkte'),
          items: [{ value: kinds[kind].story }],
        },
        {
          id: 'colour',
          label: text('Colour', 'Barva', 'Farbe', 'Farba'),
          items: [{ value: colours[colourway.colour] }],
        },
        {
          id: 'sku',
          label: text('Item number', 'Číslo zboží', 'Artikelnummer', 'Číslo tovaru'),
          items: [{ value: text(sku) }],
        },
      ],
    },
    {
      name: 'materials',
      properties: [
        {
          id: 'material',
          label: text('Material', 'Materiál', 'Material', 'Materiál'),
          items: [{ value: material.name, description: material.story }],
        },
      ],
    },
    {
      name: 'cares',
      properties: [
        {
          id: 'care',
          label: text('Care', 'Údržba', 'Pflege', 'Údržba'),
          items: (CARES[materialId] ?? [cool, airDry]).map((value) => ({ value })),
        },
      ],
    },
  ];
  // 'other' has no fit to describe. 'footwear' gets the text for shoes and every remaining size
  // type the one for clothes, so a new size type would speak of the model's height until it has
  // its own case.
  if (sizeType !== 'other')
    groups.push({
      name: 'size_info',
      properties: [
        {
          id: 'fit',
          label: text('Fit', 'Střih', 'Passform', 'Strih'),
          items: [{ value: sizeType === 'footwear' ? fit.shoes : fit.clothes }],
        },
      ],
    });
  // Asks for the material only, so nylon shoes and nylon clothes both get this group.
  if (RECYCLED.includes(materialId))
    groups.push({
      name: 'sustainability',
      properties: [
        {
          id: 'recycled',
          label: text('Recycled', 'Recyklované', 'Recycelt', 'Recyklované'),
          items: [
            {
              value: text(
                'Made from used bottles',
                'Z použitých lahví',
                'Aus gebrauchten Flaschen',
                'Z použitých fliaš',
              ),
              description: text(
                'At least half of the yarn was something else before.',
                'Nejméně polovina příze už jednou něčím byla.',
                'Mindestens die Hälfte des Garns war schon einmal etwas anderes.',
                'Najmenej polovica priadze už raz niečím bola.',
              ),
            },
          ],
        },
      ],
    });
  // Added without a condition and after the two optional groups, so that it stays last for every
  // product.
  groups.push({
    name: 'delivery',
    properties: [
      {
        id: 'returns',
        label: text('Returns', 'Vrácení', 'Rückgabe', 'Vrátenie'),
        items: [
          {
            value: text(
              '30 days, free of charge. Members have 60.',
              '30 dní zdarma. Členové mají 60.',
              '30 Tage, kostenlos. Mitglieder haben 60.',
              '30 dní zadarmo. Členovia majú 60.',
            ),
          },
        ],
      },
    ],
  });
  // One property without items removes its whole group, not just itself. A digital product with
  // size type 'other' keeps details, materials and delivery: its care list is empty, and the size
  // and recycling groups were never added. Nylon shoes keep all six.
  return groups.filter(({ properties }) => properties.every(({ items }) => items.length > 0));
}
