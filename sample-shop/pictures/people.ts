import { findProduct } from '../data/catalogue';
import type { Kind } from '../data/kinds';
import { outfits } from '../data/outfits';
import type { Product } from '../data/types';
import { type BackdropName, backdrops, type Scheme } from './backdrops';
import { drawCutout, picture } from './draw';
import { line, shape } from './geometry';
import { darker, fill, lighter, moved, Palette, stroke, within } from './paint';
import { lookOf } from './styles';

/** Somebody from the hips up. Clothes keep the measures of their product pictures; the head stands above their collar. */
interface Person {
  skin: string;
  hair: string;
  hairdo: keyof typeof HAIRDOS;
}

/** Hair behind the head, and hair over it. The head's middle is at 500, 20. */
const HAIRDOS = {
  short: {
    back: '',
    front: shape('412,10! 408,-60 440,-112 500,-128 562,-112 592,-60 588,10! 572,-30 540,-52 490,-56 440,-40'),
  },
  bun: {
    back: shape('500,-210 552,-190 560,-140 530,-108 470,-108 440,-140 448,-190'),
    front: shape('410,24! 404,-54 440,-110 500,-124 560,-110 596,-54 590,24! 574,-34 530,-74 500,-80 470,-74 426,-34'),
  },
  long: {
    back: shape('396,-20 430,-110 500,-134 570,-110 604,-20 616,120 630,250! 560,262 500,240 440,262 370,250! 384,120'),
    front: shape('410,40! 402,-50 440,-108 506,-126 562,-106 598,-50 590,40! 580,-20 548,-66 500,-84 460,-60 424,-14'),
  },
  curls: {
    back: shape('500,-176 574,-164 628,-112 646,-40 626,36 580,84 420,84 374,36 354,-40 372,-112 426,-164'),
    front: shape(
      '414,0! 420,-56 452,-92 500,-100 548,-92 580,-56 586,0! 566,-22 556,-50 524,-50 500,-66 474,-48 446,-52 434,-20',
    ),
  },
  bob: {
    back: shape('392,-10 420,-104 500,-132 580,-104 608,-10 616,90 596,124! 404,124! 384,90'),
    front: shape(
      '404,70! 396,-40 436,-108 500,-126 564,-108 604,-40 596,70! 588,-10 580,-42! 500,-36 420,-42! 412,-10',
    ),
  },
  shaved: {
    back: '',
    front: shape('416,-14! 414,-70 446,-110 500,-122 554,-110 586,-70 584,-14! 566,-58 500,-80 434,-58'),
  },
};

const PEOPLE: Person[] = [
  { skin: '#e8b894', hair: '#3b2a20', hairdo: 'short' },
  { skin: '#8a5a3c', hair: '#1d1715', hairdo: 'curls' },
  { skin: '#f0c9a8', hair: '#b5652f', hairdo: 'long' },
  { skin: '#c68a5e', hair: '#241a16', hairdo: 'bun' },
  { skin: '#5f3b28', hair: '#15110f', hairdo: 'shaved' },
  { skin: '#f2d0b4', hair: '#d9b26a', hairdo: 'bob' },
  { skin: '#d9a074', hair: '#2a1f1b', hairdo: 'long' },
];

const GROUNDS: [BackdropName, Scheme][] = [
  ['sun', ['#f0b429', '#e8602c', '#ffffff']],
  ['blocks', ['#c9b6e4', '#2f5fd0', '#f6e27a']],
  ['arches', ['#bfe0cf', '#2d8f9e', '#f6f1e0']],
  ['rays', ['#e86a5a', '#f08d73', '#fbe3c0']],
  ['plain', ['#2b3a67', '#5f7fd0', '#f7c844']],
  ['waves', ['#f6d3cf', '#b5545f', '#fff1d0']],
  ['sun', ['#24513f', '#b4c2a6', '#ead9b0']],
];

function drawHead({ skin, hair, hairdo }: Person, palette: Palette) {
  const face = shape('416,-30 430,-96 500,-116 570,-96 584,-30 580,40 552,98 500,122 448,98 420,40');
  const { front } = HAIRDOS[hairdo];
  return [
    fill('M408 0a17 26 0 1 0 18 26ZM592 0a17 26 0 1 1 -18 26Z', darker(skin, 0.12)),
    fill(
      face,
      palette.linear(420, -60, 590, 110, [
        [0, lighter(skin, 0.16)],
        [0.55, skin],
        [1, darker(skin, 0.16)],
      ]),
    ),
    within(
      palette.clip(face),
      ...[440, 560].map((x) => `<ellipse cx="${x}" cy="46" rx="24" ry="16" fill="#d9534f" fill-opacity="0.16"/>`),
    ),
    ...[462, 538].map((x) => `<ellipse cx="${x}" cy="8" rx="6" ry="8" fill="${darker(hair, 0.4)}"/>`),
    stroke(line('446,-18 462,-26 478,-20'), hair, { width: 6 }),
    stroke(line('522,-20 538,-26 554,-18'), hair, { width: 6 }),
    stroke(line('500,14 494,40 504,44'), darker(skin, 0.3), { width: 4.5 }),
    stroke(line('474,70 500,82 528,68'), darker(skin, 0.48), { width: 5.5 }),
    fill(
      front,
      palette.linear(430, -120, 580, 30, [
        [0, lighter(hair, 0.2)],
        [0.5, hair],
      ]),
    ),
  ].join('');
}

function drawNeck({ skin }: Person, palette: Palette) {
  return [
    fill(
      shape('452,60! 548,60! 550,150 588,172! 556,222 500,242 444,222 412,172! 450,150'),
      palette.linear(0, 80, 0, 240, [
        [0, darker(skin, 0.3)],
        [0.5, darker(skin, 0.06)],
        [1, skin],
      ]),
    ),
  ].join('');
}

const ARMS: Partial<Record<Kind, string>> = {
  tshirt: '784,470! 856,444! 866,560 862,680 852,790 862,850 846,904 818,900 808,850 808,790 794,680 788,570',
  dress: '682,280! 750,264! 768,400 766,520 750,640 756,700 738,752 712,748 704,700 706,640 700,520 690,400',
  croptop:
    '640,214! 712,240 748,330 756,460 748,580 732,700 740,760 722,812 696,808 688,760 690,700 690,580 684,460 670,330',
};

/** Bare arms for short sleeves, hands for long ones. */
function drawArms({ skin }: Person, top: Product, palette: Palette) {
  const tone = palette.linear(760, 0, 900, 0, [
    [0, lighter(skin, 0.08)],
    [1, darker(skin, 0.18)],
  ]);
  const arm = shape(ARMS[top.kind] ?? '800,840! 872,836! 884,890 872,936 846,950 820,930 806,890');
  const right = palette.shared(fill(arm, tone));
  return right() + right('transform="translate(1000 0) scale(-1 1)"');
}

const find = (ids: string[], kinds: Product['kind'][]) =>
  ids.flatMap((id) => findProduct(id) ?? []).find(({ kind }) => kinds.includes(kind));

/** Everybody wears an outfit of the shop. */
const LOOKS = outfits.filter(({ gender, pieces }) => {
  const top = find([pieces[0]?.productId ?? ''], ['tshirt', 'longsleeve', 'sweatshirt', 'jacket', 'puffer', 'dress']);
  return gender !== 'KIDS' && top;
});

/** Where each hat sits on the head, and how much smaller it is than in its own picture. */
const HATS: Partial<Record<Kind, [x: number, y: number, scale: number]>> = {
  cap: [500, -100, 0.36],
  beanie: [500, -140, 0.4],
  bucket: [500, -140, 0.4],
};

/** A shopper in an outfit of the shop, on a coloured ground or cut out. */
export function drawPerson(number: number, isCutout = false): string | undefined {
  const outfit = LOOKS[number % LOOKS.length];
  const person = PEOPLE[number % PEOPLE.length];
  const [backdrop, scheme] = GROUNDS[(number * 3) % GROUNDS.length] ?? [];
  if (!outfit || !person || !backdrop || !scheme) return undefined;
  const ids = outfit.pieces.map(({ productId }) => productId);
  const top = findProduct(ids[0] ?? '');
  const bottom = find(ids, ['cargo', 'joggers', 'jeans', 'shorts', 'leggings', 'skirt']);
  const hat = find(ids, ['cap', 'beanie', 'bucket']);
  if (!top) return undefined;
  const palette = new Palette();
  const ground = isCutout ? '' : backdrops[backdrop](1000, 1000, scheme, palette);
  const worn = (product: Product) => drawCutout(lookOf(product), 'front', palette);
  const { back } = HAIRDOS[person.hairdo];
  const hatPlace = HATS[hat?.kind ?? 'cap'] ?? [0, 0, 0];
  const figure = [
    back ? fill(back, darker(person.hair, 0.24)) : '',
    bottom ? moved('translate(500 1200) scale(1.28) translate(-500 -500)', worn(bottom)) : '',
    drawArms(person, top, palette),
    worn(top),
    drawNeck(person, palette),
    drawHead(person, palette),
    hat ? moved(`translate(${hatPlace[0]} ${hatPlace[1]}) scale(${hatPlace[2]}) translate(-500 -500)`, worn(hat)) : '',
  ];
  return picture(1000, 1000, palette, ground, moved(`translate(${number % 2 ? 90 : 130} 250) scale(0.78)`, ...figure));
}
