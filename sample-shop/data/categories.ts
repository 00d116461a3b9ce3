/*
 * Turns a table of departments and a table of sections into one flat list of categories, and finds
 * the way down to a shelf in it. Every department gets the same sections and shelves, so one added
 * shelf yields four categories. Section and shelf ids are computed from positions in the tables,
 * whereas those of departments, new arrivals and sale are fixed. The list is indexed by slug and
 * by id: pathTo finds the shelf by the first and climbs by the second.
 */
import type { Shelf } from './kinds';
import { type Text, text } from './text';
import type { Gender } from './types';

export interface Category {
  id: string;
  /** The category above, null for a department and for what stands beside the tree. */
  parentId: string | null;
  /** The department; UNISEX is the one that holds everything. */
  gender: Gender;
  /**
   * 'men' for a department and 'men/sneakers' for a shelf; the section doesn't appear in a shelf's
   * slug.
   */
  slug: string;
  name: Text;
  /** What cards show behind the product's name. */
  shortName: Text;
}

/**
 * The ids lie a thousand apart to leave room for the sections and shelves numbered within each
 * department.
 */
const DEPARTMENTS: { gender: Gender; id: string; slug: string; name: Text }[] = [
  { gender: 'MEN', id: '3000', slug: 'men', name: text('Men', 'Muži', 'Herren', 'Muži') },
  { gender: 'WOMEN', id: '4000', slug: 'women', name: text('Women', 'Ženy', 'Damen', 'Ženy') },
  { gender: 'KIDS', id: '5000', slug: 'kids', name: text('Kids', 'Děti', 'Kinder', 'Deti') },
  { gender: 'UNISEX', id: '6000', slug: 'all', name: text('Everything', 'Všechno', 'Alles', 'Všetko') },
];

interface Section {
  slug: string;
  name: Text;
  /**
   * The shelf's key, which also becomes its slug, then its name and, where it differs, the short
   * name.
   */
  shelves: [Shelf, Text, Text?][];
}

/**
 * Add sections and shelves at the end of their lists: inserting one earlier renumbers those after
 * it, and campaigns refers to some by number.
 */
const SECTIONS: Section[] = [
  {
    slug: 'shoes',
    name: text('Shoes', 'Boty', 'Schuhe', 'Topánky'),
    shelves: [
      ['sneakers', text('Sneakers', 'Tenisky', 'Sneaker', 'Tenisky')],
      [
        'running',
        text('Running shoes', 'Běžecké boty', 'Laufschuhe', 'Bežecké topánky'),
        text('Running', 'Běh', 'Laufen', 'Beh'),
      ],
      ['skate', text('Skate shoes', 'Skate boty', 'Skateschuhe', 'Skate topánky'), text('Skate')],
      [
        'boots',
        text('Boots', 'Zimní a kotníkové boty', 'Stiefel', 'Zimné a členkové topánky'),
        text('Boots', 'Boty', 'Stiefel', 'Topánky'),
      ],
      [
        'slides',
        text('Slides and sandals', 'Pantofle a sandály', 'Latschen und Sandalen', 'Šľapky a sandále'),
        text('Slides', 'Pantofle', 'Latschen', 'Šľapky'),
      ],
    ],
  },
  {
    slug: 'clothing',
    name: text('Clothing', 'Oblečení', 'Kleidung', 'Oblečenie'),
    shelves: [
      ['tshirts', text('T-shirts', 'Trička', 'T-Shirts', 'Tričká'), text('T-shirt', 'Tričko', 'T-Shirt', 'Tričko')],
      [
        'hoodies',
        text('Hoodies and sweatshirts', 'Mikiny', 'Hoodies und Sweatshirts', 'Mikiny'),
        text('Sweatshirt', 'Mikina', 'Sweatshirt', 'Mikina'),
      ],
      ['jackets', text('Jackets', 'Bundy', 'Jacken', 'Bundy'), text('Jacket', 'Bunda', 'Jacke', 'Bunda')],
      [
        'trousers',
        text('Trousers and jeans', 'Kalhoty a džíny', 'Hosen und Jeans', 'Nohavice a džínsy'),
        text('Trousers', 'Kalhoty', 'Hose', 'Nohavice'),
      ],
      ['shorts', text('Shorts', 'Kraťasy', 'Shorts', 'Kraťasy')],
      [
        'dresses',
        text('Dresses and skirts', 'Šaty a sukně', 'Kleider und Röcke', 'Šaty a sukne'),
        text('Dress', 'Šaty', 'Kleid', 'Šaty'),
      ],
      [
        'activewear',
        text('Activewear', 'Sportovní oblečení', 'Sportmode', 'Športové oblečenie'),
        text('Active', 'Sport', 'Sport', 'Šport'),
      ],
    ],
  },
  {
    slug: 'accessories',
    name: text('Accessories', 'Doplňky', 'Accessoires', 'Doplnky'),
    shelves: [
      [
        'headwear',
        text('Caps and beanies', 'Kšiltovky a čepice', 'Caps und Mützen', 'Šiltovky a čiapky'),
        text('Headwear', 'Čepice', 'Mütze', 'Čiapka'),
      ],
      [
        'bags',
        text('Bags and backpacks', 'Tašky a batohy', 'Taschen und Rucksäcke', 'Tašky a batohy'),
        text('Bag', 'Taška', 'Tasche', 'Taška'),
      ],
      ['socks', text('Socks', 'Ponožky', 'Socken', 'Ponožky')],
      ['eyewear', text('Sunglasses', 'Sluneční brýle', 'Sonnenbrillen', 'Slnečné okuliare')],
      ['watches', text('Watches', 'Hodinky', 'Uhren', 'Hodinky'), text('Watch', 'Hodinky', 'Uhr', 'Hodinky')],
      [
        'small',
        text(
          'Wallets, belts and gift cards',
          'Peněženky, pásky a dárkové karty',
          'Geldbeutel, Gürtel, Geschenkkarten',
          'Peňaženky, opasky a darčekové karty',
        ),
        text('Accessory', 'Doplněk', 'Accessoire', 'Doplnok'),
      ],
      [
        'care',
        text('Shoe care', 'Péče o boty', 'Schuhpflege', 'Starostlivosť o topánky'),
        text('Care', 'Péče', 'Pflege', 'Starostlivosť'),
      ],
    ],
  },
];

/** The app's home page links to these three by number. */
export const NEW_ARRIVALS: Record<'MEN' | 'WOMEN' | 'KIDS', string> = { MEN: '2128', WOMEN: '2563', KIDS: '1551' };

/**
 * These must stay clear of the computed ids; a ninth section would start at 3900 and collide.
 */
export const SALE: Record<Gender, string> = { MEN: '3900', WOMEN: '4900', KIDS: '5900', UNISEX: '6900' };

const newIn = text('New arrivals', 'Novinky', 'Neuheiten', 'Novinky');
const sale = text('Sale', 'Výprodej', 'Sale', 'Výpredaj');

/** Departments with their sections and shelves, from the top down, in menu order. */
export const categoryTree: Category[] = DEPARTMENTS.flatMap((department): Category[] => {
  const { gender, id: top } = department;
  // A shelf without a short name passes undefined, so the default repeats its full name.
  const entry = (id: string, parentId: string | null, slug: string, name: Text, shortName = name): Category => ({
    id,
    parentId,
    gender,
    slug: `${department.slug}/${slug}`,
    name,
    shortName,
  });
  // Shelf 0 is the section itself. For women, section 2 and shelf 6 give 4000 + 200 + 6 = 4206,
  // the dresses. A section has room for 99 shelves before it runs into the next.
  const numbered = (section: number, shelf: number) => String(Number(top) + section * 100 + shelf);
  // Parents come before their children, and new arrivals and sale hang directly under the
  // department. UNISEX is ruled out first because NEW_ARRIVALS has no entry for it.
  return [
    { id: top, parentId: null, gender, slug: department.slug, name: department.name, shortName: department.name },
    ...(gender === 'UNISEX' ? [] : [entry(NEW_ARRIVALS[gender], top, 'new', newIn)]),
    ...SECTIONS.flatMap((section, index) => [
      entry(numbered(index + 1, 0), top, section.slug, section.name),
      ...section.shelves.map(([shelf, name, shortName], place) =>
        entry(numbered(index + 1, place + 1), numbered(index + 1, 0), shelf, name, shortName),
      ),
    ]),
    entry(SALE[gender], top, 'sale', sale),
  ];
});

/**
 * A repeated slug would silently keep only the last category, so within a department sections,
 * shelves, 'new' and 'sale' must all differ.
 */
const bySlug = new Map(categoryTree.map((category) => [category.slug, category]));
const byId = new Map(categoryTree.map((category) => [category.id, category]));

/** The way from the department down to a shelf, as category ids. */
export function pathTo(gender: Gender, shelf: Shelf): string[] {
  const department = DEPARTMENTS.find((candidate) => candidate.gender === gender);
  const path: string[] = [];
  // A shelf that SECTIONS lacks finds nothing here, and the path comes back empty instead of
  // throwing.
  let category = bySlug.get(`${department?.slug}/${shelf}`);
  while (category) {
    // The climb runs upwards from the shelf, so each id goes in front: MEN and sneakers give 3000,
    // 3100, 3101.
    path.unshift(category.id);
    category = category.parentId ? byId.get(category.parentId) : undefined;
  }
  return path;
}
