import { findProduct } from '../data/catalogue';
import type { Angle } from './addresses';
import { type BackdropName, backdrops, type Scheme, stage } from './backdrops';
import { drawCutout, picture } from './draw';
import { darker, fill, lighter, moved, Palette } from './paint';
import { lookOf } from './styles';

/** A thing in the picture, by its middle and width in a square of 1000; tall and wide pictures add ground around it. */
interface Piece {
  product: string;
  angle?: Angle;
  x: number;
  y: number;
  size: number;
  turn?: number;
  isFlying?: boolean;
}

interface Extra {
  stage: { x: number; y: number; radius: number; height: number; colour: string };
}

interface Gift {
  gift: { x: number; y: number; size: number; colour: string; ribbon: string };
}

interface Scene {
  backdrop: BackdropName;
  scheme: Scheme;
  /** From the back to the front. */
  pieces: (Piece | Extra | Gift)[];
}

const shoe = (product: string, x: number, y: number, size: number, turn = 0): Piece => ({
  product,
  x,
  y,
  size,
  turn,
  isFlying: turn !== 0,
});

const thing = (product: string, x: number, y: number, size: number, turn = 0, angle: Angle = 'front'): Piece => ({
  product,
  angle,
  x,
  y,
  size,
  turn,
});

const podium = (x: number, y: number, radius: number, height: number, colour: string): Extra => ({
  stage: { x, y, radius, height, colour },
});

const gift = (x: number, y: number, size: number, colour: string, ribbon: string): Gift => ({
  gift: { x, y, size, colour, ribbon },
});

const SCENES = {
  'winter-court': {
    backdrop: 'snow',
    scheme: ['#a9c9dc', '#e8f1f5', '#fbfcfc'],
    pieces: [shoe('101011', 545, 330, 660, -12), shoe('101012', 470, 690, 800)],
  },
  tailwind: {
    backdrop: 'wind',
    scheme: ['#12343f', '#e8602c', '#ffd166'],
    pieces: [shoe('102011', 500, 500, 1060, -24)],
  },
  'soft-power': {
    backdrop: 'arches',
    scheme: ['#f3ddd4', '#e3a99c', '#f7ecd9'],
    pieces: [shoe('105012', 520, 420, 620, -10), shoe('105013', 480, 700, 760)],
  },
  'puddle-season': {
    backdrop: 'rain',
    scheme: ['#5a91c4', '#bfe0f0', '#e9f5fb'],
    pieces: [{ ...shoe('122012', 610, 500, 560) }, { ...shoe('122011', 400, 590, 620) }],
  },
  'layer-up': {
    backdrop: 'blocks',
    scheme: ['#d9572b', '#1f2c48', '#f3e3d0'],
    pieces: [thing('111011', 620, 470, 660, 7), thing('108015', 350, 560, 640, -7), thing('117042', 520, 160, 270, 5)],
  },
  'weekday-dresses': {
    backdrop: 'arches',
    scheme: ['#f4e8da', '#dfa184', '#f8f1e4'],
    pieces: [thing('114014', 280, 500, 600, -5), thing('114013', 730, 500, 600, 5), thing('114011', 500, 520, 780)],
  },
  'studio-hours': {
    backdrop: 'sun',
    scheme: ['#dbe3d0', '#f6f1df', '#8ba37f'],
    pieces: [thing('113012', 650, 560, 760, 4), thing('113022', 350, 390, 480, -6), thing('113034', 330, 730, 420, 8)],
  },
  'first-warm-day': {
    backdrop: 'waves',
    scheme: ['#ffcf7a', '#2d8f9e', '#fff3d6'],
    pieces: [
      thing('115011', 390, 480, 760, -5),
      thing('115051', 730, 300, 390, 8),
      { ...thing('116021', 740, 690, 400, 10, 'top') },
    ],
  },
  'new-men': {
    backdrop: 'plain',
    scheme: ['#e9e4da', '#2f5fd0', '#f0b429'],
    pieces: [
      shoe('106013', 560, 300, 620, -14),
      shoe('104011', 440, 540, 620, -14),
      shoe('101032', 560, 780, 620, -14),
    ],
  },
  'new-women': {
    backdrop: 'plain',
    scheme: ['#f6ece3', '#c9b6e4', '#f6e27a'],
    pieces: [
      shoe('105011', 560, 300, 620, -14),
      shoe('102023', 440, 540, 620, -14),
      shoe('106032', 560, 790, 620, -14),
    ],
  },
  'keep-them-clean': {
    backdrop: 'sun',
    scheme: ['#a9dcc5', '#e8f6ee', '#20604a'],
    pieces: [thing('124011', 590, 430, 620), shoe('101012', 440, 690, 640)],
  },
  club: {
    backdrop: 'confetti',
    scheme: ['#1d2440', '#3a4a8a', '#f7c844'],
    pieces: [podium(500, 660, 330, 170, '#f0b429'), shoe('106013', 500, 520, 680)],
  },
  'bags-for-less': {
    backdrop: 'arches',
    scheme: ['#ece2d2', '#b6c4a4', '#f6efe2'],
    pieces: [thing('109051', 690, 470, 480, 6), thing('114052', 330, 430, 420, -8), thing('114051', 470, 690, 520)],
  },
  'lumisse-sneakers': {
    backdrop: 'blocks',
    scheme: ['#f0b7ae', '#f6e7c4', '#ffffff'],
    pieces: [shoe('105012', 540, 350, 720, -16), shoe('105013', 460, 640, 720, -16)],
  },
  'rain-ready': {
    backdrop: 'rain',
    scheme: ['#33556b', '#7fa6b8', '#cfe3ea'],
    pieces: [thing('103031', 690, 470, 560, 6), thing('103024', 360, 480, 640, -5)],
  },
  'lumisse-layers': {
    backdrop: 'sun',
    scheme: ['#c3cedb', '#eef0ee', '#6d89a8'],
    pieces: [thing('110021', 670, 480, 600, 6), thing('110023', 350, 500, 640, -5)],
  },
  'socks-first': {
    backdrop: 'confetti',
    scheme: ['#f2733a', '#ffd9b8', '#c8283c'],
    pieces: [thing('119021', 300, 470, 520, -12), thing('119015', 700, 470, 520, 12), thing('119013', 500, 560, 620)],
  },
  chart: {
    backdrop: 'rays',
    scheme: ['#2b2d6e', '#3b3f96', '#f26b5b'],
    pieces: [
      podium(230, 700, 170, 260, '#6f7be0'),
      podium(770, 760, 170, 200, '#6f7be0'),
      podium(500, 590, 190, 380, '#f7c844'),
      shoe('102011', 230, 620, 360),
      shoe('104011', 770, 696, 360),
      shoe('106013', 500, 492, 430),
    ],
  },
  'lumisse-chart': {
    backdrop: 'rays',
    scheme: ['#e9b8ad', '#f2cfc6', '#fdf3e6'],
    pieces: [
      podium(230, 740, 170, 260, '#d98c7c'),
      podium(770, 780, 170, 200, '#d98c7c'),
      podium(500, 700, 190, 300, '#f3e0b4'),
      thing('114054', 230, 610, 300),
      shoe('105013', 770, 716, 350),
      thing('114011', 500, 450, 520),
    ],
  },
  'gift-valentine': {
    backdrop: 'confetti',
    scheme: ['#a83a4f', '#f3cfcb', '#ffffff'],
    pieces: [
      gift(690, 560, 330, '#f7ecd9', '#c8283c'),
      gift(330, 600, 260, '#c8283c', '#f7ecd9'),
      shoe('105012', 500, 760, 620),
    ],
  },
  'gift-graduation': {
    backdrop: 'sun',
    scheme: ['#1f5a55', '#f0b429', '#f6efe0'],
    pieces: [
      thing('118014', 640, 430, 600, 5),
      gift(300, 560, 270, '#f6efe0', '#e8602c'),
      shoe('101013', 440, 730, 600),
    ],
  },
  'gift-christmas': {
    backdrop: 'snow',
    scheme: ['#1c4a3c', '#2f6a56', '#f4f6f3'],
    pieces: [
      gift(690, 500, 360, '#c8283c', '#f7ecd9'),
      gift(330, 560, 280, '#f7ecd9', '#1c4a3c'),
      thing('111041', 340, 340, 270, -8),
      shoe('101025', 500, 730, 560),
    ],
  },
  releases: {
    backdrop: 'rays',
    scheme: ['#17181d', '#26282f', '#d5ff3f'],
    pieces: [shoe('106014', 500, 480, 900, -12)],
  },
  outfits: {
    backdrop: 'blocks',
    scheme: ['#f0b429', '#2f5fd0', '#f6f1e6'],
    pieces: [thing('108011', 500, 420, 620), thing('117013', 500, 110, 220), shoe('101011', 500, 800, 480)],
  },
  'gift-card': {
    backdrop: 'confetti',
    scheme: ['#2f5fd0', '#dfe7fb', '#f7c844'],
    pieces: [thing('124022', 560, 380, 640, 8), thing('124021', 450, 620, 700, -4)],
  },
  scratch: {
    backdrop: 'confetti',
    scheme: ['#c8283c', '#e85a5a', '#f7c844'],
    pieces: [gift(500, 540, 460, '#f7c844', '#ffffff')],
  },
  'gifts-small': {
    backdrop: 'plain',
    scheme: ['#f3e9da', '#e0683c', '#2d8f9e'],
    pieces: [
      thing('119013', 320, 360, 460, -8),
      thing('118041', 680, 330, 400, 8),
      thing('117042', 380, 740, 380),
      thing('120011', 700, 720, 440),
    ],
  },
  'gifts-warm': {
    backdrop: 'snow',
    scheme: ['#7c5a48', '#a87f63', '#f3e8d9'],
    pieces: [thing('111032', 640, 430, 600, 6), thing('108061', 320, 360, 380, -8), thing('119022', 370, 690, 420)],
  },
  'gifts-runners': {
    backdrop: 'wind',
    scheme: ['#e9f0f2', '#27bfa5', '#ff6f91'],
    pieces: [shoe('102031', 500, 480, 960, -22)],
  },
  'gifts-kids': {
    backdrop: 'waves',
    scheme: ['#fbe7a1', '#f08fb4', '#ffffff'],
    pieces: [thing('122051', 660, 440, 520, 6), shoe('122011', 380, 640, 540)],
  },
} satisfies Record<string, Scene>;

type SceneName = keyof typeof SCENES;

const SHAPES = { square: [1000, 1000], tall: [1000, 1500], wide: [1600, 1000] } as const;
type SceneShape = keyof typeof SHAPES;

/** Tall pictures have words over their lower part, so what they show stands higher. */
const RAISED = 0.3;

function drawGift({ x, y, size, colour, ribbon }: Gift['gift'], palette: Palette) {
  const box = palette.linear(-50, 0, 50, 0, [
    [0, lighter(colour, 0.2)],
    [0.62, colour],
    [0.621, darker(colour, 0.16)],
    [1, darker(colour, 0.26)],
  ]);
  const band = darker(ribbon, 0.06);
  return moved(
    `translate(${x} ${y}) scale(${size / 110})`,
    '<ellipse cx="0" cy="50" rx="62" ry="8" fill="#14141f" fill-opacity="0.2"/>',
    fill('M-50-24H50V50H-50Z', box),
    fill('M-12-24H4V50H-12Z', band),
    fill('M-55-42H55V-22H-55Z', lighter(colour, 0.14)),
    fill('M-55-22H55V-18H-55Z', '#14141f', 0.14),
    fill('M-13-42H5V-22H-13Z', ribbon),
    fill('M-4-42C-16-66-40-70-40-54C-40-44-18-42-4-42C8-66 34-70 34-54C34-44 12-42-4-42Z', ribbon),
    fill('M-4-42C-14-56-30-60-30-53C-30-47-14-43-4-42C6-56 24-60 24-53C24-47 8-43-4-42Z', darker(ribbon, 0.3)),
  );
}

function drawPiece(piece: Scene['pieces'][number], palette: Palette): string {
  if ('stage' in piece) {
    const { x, y, radius, height, colour } = piece.stage;
    return stage(x, y, radius, height, colour, palette);
  }
  if ('gift' in piece) return drawGift(piece.gift, palette);
  const product = findProduct(piece.product);
  if (!product) throw new Error(`A picture shows the product ${piece.product}, which is not there`);
  const { x, y, size, turn = 0, angle = 'side', isFlying } = piece;
  return moved(
    `translate(${x} ${y}) rotate(${turn}) scale(${size / 1000}) translate(-500 -500)`,
    drawCutout(lookOf(product), angle, palette, isFlying),
  );
}

function drawScene({ backdrop, scheme, pieces }: Scene, shape: SceneShape) {
  const [width, height] = SHAPES[shape];
  const palette = new Palette();
  const ground = backdrops[backdrop](width, height, scheme, palette);
  const things = pieces.map((piece) => drawPiece(piece, palette));
  return picture(
    width,
    height,
    palette,
    ground,
    moved(`translate(${(width - 1000) / 2} ${Math.round((height - 1000) * RAISED)})`, ...things),
  );
}

const isScene = (name: string): name is SceneName => Object.hasOwn(SCENES, name);
const isShape = (shape: string): shape is SceneShape => Object.hasOwn(SHAPES, shape);

/** A designed picture by its name; undefined for a name or a shape that does not exist. */
export const drawNamedScene = (name: string, shape: string) =>
  isScene(name) && isShape(shape) ? drawScene(SCENES[name], shape) : undefined;
