export const ILLUSTRATIONS = {
  FOOT: 'Footwear',
  HEAD: 'Caps',
  INSOLE: 'Insole',
  KIDS: 'Kids',
  MEN_BOTTOMS: 'MenBottom',
  MEN_SWIMMING_BOTTOMS: 'MenSwimmingBottom',
  MEN_TOPS: 'MenTop',
  TODDLER: 'Toddlers',
  WOMAN_BIKINI: 'WomenTop',
  WOMEN_BOTTOMS: 'WomenBottom',
  WOMEN_TOPS: 'WomenTop',
} as const;

export type IllustrationName = (typeof ILLUSTRATIONS)[keyof typeof ILLUSTRATIONS];

/** How the server names the drawings, its typographic apostrophes and its spelling included. */
export const SIZE_IMAGES = {
  INSOLE: 'Insole',
  KIDS: 'Kids',
  MEN_BOTTOMS: 'Men’s Bottoms',
  MEN_BOTTOMS_SWIMMING: 'Men’s Swimming Bottoms',
  MEN_TOPS: 'Men’s Tops',
  TODDLER: 'Toodler',
  WOMEN_BIKINI: 'Women’s Bikiny',
  WOMEN_BOTTOMS: 'Women’s Bottoms',
  WOMEN_TOPS: 'Women’s Tops',
} as const;

/** The drawing for what the server names. It can also name a type of product, of which few have one. */
export const ILLUSTRATION_MAPPING: Record<string, IllustrationName | undefined> = {
  [SIZE_IMAGES.INSOLE]: ILLUSTRATIONS.INSOLE,
  [SIZE_IMAGES.KIDS]: ILLUSTRATIONS.KIDS,
  [SIZE_IMAGES.MEN_BOTTOMS]: ILLUSTRATIONS.MEN_BOTTOMS,
  [SIZE_IMAGES.MEN_BOTTOMS_SWIMMING]: ILLUSTRATIONS.MEN_SWIMMING_BOTTOMS,
  [SIZE_IMAGES.MEN_TOPS]: ILLUSTRATIONS.MEN_TOPS,
  [SIZE_IMAGES.TODDLER]: ILLUSTRATIONS.TODDLER,
  [SIZE_IMAGES.WOMEN_BOTTOMS]: ILLUSTRATIONS.WOMEN_BOTTOMS,
  [SIZE_IMAGES.WOMEN_TOPS]: ILLUSTRATIONS.WOMEN_TOPS,
  [SIZE_IMAGES.WOMEN_BIKINI]: ILLUSTRATIONS.WOMAN_BIKINI,
  footwear: ILLUSTRATIONS.FOOT,
  cap: ILLUSTRATIONS.HEAD,
  top: ILLUSTRATIONS.MEN_TOPS,
  bottom: ILLUSTRATIONS.MEN_BOTTOMS,
};
