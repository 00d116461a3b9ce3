/** Places in the catalogue, so that every list shows other products. */
const from = (start: number, count: number, step = 7) =>
  Array.from({ length: count }, (_, index) => start + index * step);

export interface SampleList {
  name: string;
  /** Null: the list arrives without its product ids. */
  products: number[] | null;
  isPublic?: boolean;
  /** Refuses further products. */
  isFull?: boolean;
  /** Nothing to share. */
  hasNoUrl?: boolean;
}

export const sampleLists: Record<string, SampleList[]> = {
  'alex@example.com': [
    { name: 'Birthday', products: from(8, 1) },
    { name: 'For the rain', products: from(20, 3) },
    { name: 'One day', products: from(41, 7) },
  ],
  'lists@example.com': [
    { name: 'Still empty', products: [] },
    { name: 'Unloaded', products: null },
    { name: 'Twice is nice', products: [60, 60, 75, 60] },
    { name: 'Full', products: from(90, 7), isFull: true },
    { name: 'Everything I like', products: from(3, 30, 11) },
    { name: 'Just for me', products: from(130, 2), hasNoUrl: true },
    { name: 'For everybody', products: from(150, 4), isPublic: true },
  ],
};

export interface PublicList {
  uuid: string;
  /** Whose list it is, without the at sign. */
  handle: string;
  text: string;
  votes: number;
  products: number[];
  /** The number of the photo that the app shows the list by. */
  photo: number;
}

const HANDLES = [
  'mirka.walks',
  'oskar_lund',
  'studio.lom',
  'ninaontherocks',
  'bruno.archive',
  'theaknits',
  'pavel.tracks',
  'lea_in_boots',
  'samuel.slow',
  'ida.outside',
  'kit.and.caboodle',
  'jonas_jumps',
  'vera.verve',
  'tomas.tempo',
  'elin.elsewhere',
  'romy.rolls',
];

const PHOTOS = [16, 15, 14, 12, 13, 11, 10, 9, 8, 7, 6, 5, 4, 1, 2, 3];

/** The lists behind the inspiration screen: "inspiration-1" to "inspiration-16". The first has several pages. */
export const publicLists: PublicList[] = HANDLES.map((handle, index) => ({
  uuid: `inspiration-${index + 1}`,
  handle,
  text: 'What I wear this season',
  votes: 480 - index * 23,
  photo: PHOTOS[index] ?? 1,
  products: index === 0 ? from(5, 26, 13) : from(9 + index * 17, 5 + (index % 4), 19),
}));
