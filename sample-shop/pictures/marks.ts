import { type Point, polyline, shape } from './geometry';

const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0Z`;

const box = (x: number, y: number, width: number, height: number) => `M${x} ${y}h${width}v${height}h${-width}Z`;

const star = (x: number, y: number, petals: number, length: number, width: number, from = 0) =>
  Array.from({ length: petals }, (_, index) => {
    const turn = ((from + (index * 360) / petals) * Math.PI) / 180;
    const at = (along: number, across: number): Point => [
      x + Math.cos(turn) * along - Math.sin(turn) * across,
      y + Math.sin(turn) * along + Math.cos(turn) * across,
    ];
    const [root, left, tip, right] = [at(9, 0), at(length * 0.6, -width), at(length, 0), at(length * 0.6, width)];
    return shape(
      [root, left, tip, right].map((point, place) => `${point.join(',')}${place === 0 ? '!' : ''}`).join(' '),
    );
  }).join('');

/** The brands' marks in a square of 100, filled by the even-odd rule. On products they stand in one colour. */
const MARKS: Record<string, string> = {
  // a sail
  101: shape('2,80! 30,42 62,18 100,6! 92,40 66,72 32,86!'),
  // two gusts of wind
  102: `${shape('0,44! 26,40 50,22 76,10 100,8! 92,26 70,44 40,52!')}${shape('12,88! 36,82 58,64 80,56 100,54! 92,72 72,88 46,94!')}`,
  // a ridge
  103: polyline(
    [
      [0, 84],
      [36, 20],
      [56, 54],
      [68, 36],
      [100, 84],
      [72, 84],
      [66, 70],
      [54, 84],
    ],
    true,
  ),
  // a board's tail over its wheels
  104: `${shape('0,30! 12,50 34,56 66,56 88,50 100,30! 104,44 90,70 66,74 34,74 10,70 -4,44!')}${disc(30, 88, 9)}${disc(70, 88, 9)}`,
  // the new moon
  105: shape('70,4! 36,12 16,42 24,76 60,96 92,84! 62,80 46,58 48,30!'),
  // stairs
  106: polyline(
    [
      [2, 90],
      [2, 66],
      [27, 66],
      [27, 44],
      [52, 44],
      [52, 22],
      [98, 22],
      [98, 46],
      [74, 46],
      [74, 68],
      [50, 68],
      [50, 90],
    ],
    true,
  ),
  // a bolt's head
  107: `${polyline(
    [
      [26, 6],
      [74, 6],
      [98, 50],
      [74, 94],
      [26, 94],
      [2, 50],
    ],
    true,
  )}${disc(50, 50, 20)}`,
  // two piles in the water
  108: `${box(24, 6, 17, 58)}${box(59, 6, 17, 58)}${shape('2,78! 16,72 34,78 50,84 66,78 84,72 98,78! 98,92! 84,86 66,92 50,98 34,92 16,86 2,92!')}`,
  // a flower that does not exist
  109: `${star(50, 50, 7, 48, 11, -90)}${disc(50, 50, 7)}`,
  // a cloud
  110: shape('16,78! 4,66 8,50 24,46 30,28 50,20 68,28 74,44 90,46 98,62 88,78!'),
  // an ear of grain
  111: `${shape('50,2! 62,18 50,36! 38,18')}${shape('46,40! 26,36 18,18! 40,22')}${shape('54,40! 74,36 82,18! 60,22')}${shape('46,66! 24,62 14,42! 38,46')}${shape('54,66! 76,62 86,42! 62,46')}${box(46.5, 40, 7, 58)}`,
  // a block of flats with the light on
  112: `${box(10, 6, 80, 88)}${[22, 43, 64].flatMap((x) => [18, 42, 66].map((y) => (x === 43 && y === 42 ? '' : box(x, y, 14, 16)))).join('')}`,
  // an arm over a head
  113: `${shape('4,92! 10,50 36,18 74,6 98,8! 70,20 42,40 26,92!')}${disc(66, 62, 15)}`,
  // a button
  114: `${disc(50, 50, 47)}${disc(36, 36, 8)}${disc(64, 36, 8)}${disc(36, 64, 8)}${disc(64, 64, 8)}`,
  // the sun at the horizon
  115: `M22 66a28 28 0 0 1 56 0Z${[-160, -125, -90, -55, -20]
    .map((angle) => {
      const turn = (angle * Math.PI) / 180;
      const at = (length: number, side: number): Point => [
        50 + Math.cos(turn) * length - Math.sin(turn) * side,
        66 + Math.sin(turn) * length + Math.cos(turn) * side,
      ];
      return polyline([at(37, -4), at(56, -4), at(56, 4), at(37, 4)], true);
    })
    .join('')}${box(2, 74, 96, 8)}`,
  // the tide
  116: `${shape('2,30! 20,16 36,30 52,44 68,30 84,16 98,28! 98,48! 84,36 68,50 52,64 36,50 20,36 2,50!')}${shape('2,66! 20,52 36,66 52,80 68,66 84,52 98,64! 98,84! 84,72 68,86 52,100 36,86 20,72 2,86!')}`,
  // a crown on a kerb
  117: `${polyline(
    [
      [8, 66],
      [4, 18],
      [28, 42],
      [50, 10],
      [72, 42],
      [96, 18],
      [92, 66],
    ],
    true,
  )}${box(8, 76, 84, 14)}`,
  // a frond
  118: shape('12,96! 16,54 40,18 92,4! 96,46 72,78 30,84! 56,64 70,40 74,24! 44,40 28,66 22,96!'),
  // two plies
  119: `${disc(36, 50, 33)}${disc(36, 50, 19)}${disc(64, 50, 33)}${disc(64, 50, 19)}`,
  // half in the shade
  120: `${disc(50, 50, 47)}M50 14a36 36 0 0 1 0 72Z`,
  // ten to two
  121: `${disc(50, 50, 47)}${disc(50, 50, 36)}${polyline(
    [
      [47, 54],
      [24, 34],
      [29, 28],
      [50, 45],
      [70, 27],
      [75, 33],
      [53, 54],
    ],
    true,
  )}`,
  // two hills and the moon
  122: `${shape('0,88! 14,58 34,50 54,62 62,70! 72,58 86,60 100,88!')}${disc(70, 28, 15)}`,
  // a lane
  123: `${polyline(
    [
      [28, 6],
      [98, 6],
      [72, 94],
      [2, 94],
    ],
    true,
  )}${polyline(
    [
      [56, 16],
      [66, 16],
      [60, 38],
      [50, 38],
    ],
    true,
  )}${polyline(
    [
      [47, 50],
      [57, 50],
      [47, 84],
      [37, 84],
    ],
    true,
  )}`,
  // a bow
  124: `${shape('50,46! 30,16 6,18 6,48 28,62!')}${shape('50,46! 70,16 94,18 94,48 72,62!')}${shape('44,56! 26,94! 40,92 52,62!')}${shape('56,56! 74,94! 60,92 48,62!')}`,
};

export const markOf = (brandId: string) => MARKS[brandId] ?? disc(50, 50, 40);
