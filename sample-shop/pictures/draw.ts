/*
 * Turns a look and an angle into a finished SVG picture. drawCutout sends the kind to its drawer
 * and frames the result in a square of 1000, and drawProduct adds a backdrop and wraps both. A
 * single palette passes through all drawers of a picture and gathers what they define, so the
 * wrapping has to come after the drawing. Shoes have a drawing for several angles, while clothes
 * and things know at most a front and a back.
 */
import type { Kind } from '../data/kinds';
import type { Angle } from './addresses';
import { type BottomKind, drawBottom } from './clothing/bottoms';
import { type DressKind, drawDress } from './clothing/dresses';
import { drawTop, type TopKind } from './clothing/tops';
import { markOf } from './marks';
import { moved, Palette } from './paint';
import { drawAbove, drawSoles } from './shoes/above';
import { drawBehind } from './shoes/behind';
import { type ShoeKind, sides } from './shoes/models';
import { drawOpenAbove, drawOpenSide, drawOpenSoles, type OpenKind } from './shoes/open';
import { drawSide } from './shoes/side';
import type { Look } from './styles';
import { drawBackpack, drawCrossbody, drawTote } from './things/bags';
import { type Draw, drawBeanie, drawBucket, drawCap } from './things/headwear';
import { drawBelt, drawCare, drawGiftCard, drawSock, drawSunglasses, drawWallet, drawWatch } from './things/small';

/**
 * What the other drawers don't claim. A new kind that belongs to none of their types lands here,
 * and THINGS then fails to compile until it has a drawer.
 */
type ThingKind = Exclude<Kind, ShoeKind | OpenKind | TopKind | BottomKind | DressKind>;

const THINGS: Record<ThingKind, Draw> = {
  cap: drawCap,
  beanie: drawBeanie,
  bucket: drawBucket,
  backpack: drawBackpack,
  crossbody: drawCrossbody,
  tote: drawTote,
  sock: drawSock,
  sunglasses: drawSunglasses,
  watch: drawWatch,
  wallet: drawWallet,
  belt: drawBelt,
  care: drawCare,
  giftcard: drawGiftCard,
};

/** Things that are small in their drawing come closer. */
const ZOOM: Partial<Record<Kind, number>> = {
  shorts: 1.26,
  croptop: 1.3,
  skirt: 1.1,
  sunglasses: 1.06,
  cap: 1.08,
  bucket: 1.04,
};

/** Where the camera goes for the close-up. */
const CLOSE_UPS: Partial<Record<Kind, [x: number, y: number, zoom: number]>> = {
  hoodie: [500, 270, 2.3],
  jacket: [540, 280, 2.2],
  puffer: [540, 260, 2.2],
  sweatshirt: [540, 300, 2.3],
  jeans: [560, 230, 2.6],
  cargo: [620, 500, 2.5],
  joggers: [560, 230, 2.6],
  leggings: [540, 220, 2.8],
  shorts: [600, 480, 2],
  dress: [500, 260, 2.1],
  skirt: [500, 320, 2.2],
  croptop: [500, 400, 1.9],
  cap: [500, 420, 2],
  sock: [470, 300, 2.1],
  watch: [500, 500, 2.1],
  sunglasses: [300, 530, 2.2],
  backpack: [500, 720, 2],
};

/**
 * Brings the point x,y to the middle and enlarges around it. For jeans, 560,230 goes to 500,500 at
 * zoom 2.6, and a point 100 to its right goes to 760,500. At zoom 1 the drawing comes back
 * untouched and x and y are ignored, so a shift needs a zoom other than 1.
 */
const around = (x: number, y: number, zoom: number, drawing: string) =>
  zoom === 1 ? drawing : moved(`translate(500 500) scale(${zoom}) translate(${-x} ${-y})`, drawing);

function drawShoe(look: Look, kind: ShoeKind, angle: Angle, palette: Palette, isFlying = false) {
  // A style that the kind doesn't have falls back to its first model.
  const side = sides[kind][look.style] ?? sides[kind][0];
  const { colourway } = look;
  const mark = markOf(look.brandId);
  // Flips around x 500: 200 becomes -200 and then 800.
  const mirrored = (drawing: string) => moved('translate(1000 0) scale(-1 1)', drawing);
  // Angles without a case show the side, the only view that uses isFlying. The inside is the
  // mirrored side without the mark, which would otherwise read backwards.
  switch (angle) {
    case 'top':
      return drawAbove(side, colourway, palette, mark);
    case 'back':
      return drawBehind(side, colourway, palette, mark);
    case 'sole':
      return drawSoles(side, colourway, palette, mark);
    case 'inside':
      return around(500, 500, 0.93, mirrored(drawSide(side, colourway, palette)));
    // The far shoe comes first and without the mark; the near one, 180 to the left and 230 lower,
    // overlaps it.
    case 'pair':
      return [
        moved('translate(200 -40) scale(0.78)', drawSide(side, colourway, palette)),
        moved('translate(20 190) scale(0.78)', drawSide(side, colourway, palette, mark)),
      ].join('');
    default:
      return around(500, 500, 0.93, drawSide(side, colourway, palette, mark, isFlying));
  }
}

/**
 * Slides and sandals have fewer views than other shoes: back and inside also show the side. Both
 * kinds share the same soles.
 */
function drawOpenShoe({ colourway, brandId }: Look, kind: OpenKind, angle: Angle, palette: Palette) {
  const mark = markOf(brandId);
  switch (angle) {
    case 'top':
      return drawOpenAbove(kind, colourway, palette, mark);
    case 'sole':
      return drawOpenSoles(colourway, palette, mark);
    case 'pair':
      return [
        moved('translate(200 10) scale(0.78)', drawOpenSide(kind, colourway, palette)),
        moved('translate(20 180) scale(0.78)', drawOpenSide(kind, colourway, palette, mark)),
      ].join('');
    default:
      return around(500, 500, 0.95, drawOpenSide(kind, colourway, palette, mark));
  }
}

function drawFrom(look: Look, view: 'front' | 'back', palette: Palette): string {
  const { kind, colourway, brandId, isPrinted } = look;
  const mark = markOf(brandId);
  // drawCutout handles shoes before it gets here. Their cases still have to stand, because they
  // narrow the kind for the default, where THINGS accepts only the remaining kinds. Those things
  // look the same from front and back.
  switch (kind) {
    case 'tshirt':
    case 'longsleeve':
    case 'sweatshirt':
    case 'hoodie':
    case 'jacket':
    case 'puffer':
      return drawTop(kind, view, colourway, palette, mark);
    case 'cargo':
    case 'joggers':
    case 'jeans':
    case 'shorts':
    case 'leggings':
      return drawBottom(kind, view, colourway, palette, mark);
    case 'dress':
    case 'skirt':
    case 'croptop':
      return drawDress(kind, view, colourway, palette, mark, isPrinted);
    case 'low':
    case 'high':
    case 'chunky':
    case 'runner':
    case 'trail':
    case 'skate':
    case 'boot':
    case 'wellington':
      return drawShoe(look, kind, 'side', palette);
    case 'slide':
    case 'sandal':
      return drawOpenShoe(look, kind, 'side', palette);
    default:
      return THINGS[kind](colourway, palette, mark);
  }
}

/** A product without its surroundings, in a square of 1000, for pictures that are made of several products. */
export function drawCutout(look: Look, angle: Angle, palette: Palette, isFlying = false): string {
  const { kind } = look;
  // Open shoes and shoes choose their own framing for each angle, so they return before the zooms
  // below.
  if (kind === 'slide' || kind === 'sandal') return drawOpenShoe(look, kind, angle, palette);
  if (kind in sides) return drawShoe(look, kind as ShoeKind, angle, palette, isFlying);
  const drawing = drawFrom(look, angle === 'back' ? 'back' : 'front', palette);
  // A close-up replaces the usual zoom instead of adding to it. Kinds without an entry are
  // enlarged twice around 500,420.
  if (angle === 'detail') return around(...(CLOSE_UPS[kind] ?? [500, 420, 2]), drawing);
  // Shorts and skirt sit off the middle of their drawing. For shorts y 440 moves to 500; both have
  // a zoom, without which the shift would be lost.
  return around(500, kind === 'shorts' ? 440 : kind === 'skirt' ? 530 : 500, ZOOM[kind] ?? 1, drawing);
}

export type Backdrop = 'studio' | 'white' | 'none';

/**
 * With no backdrop the square stays transparent. The studio gradient is defined in the palette, so
 * this has to run before picture reads the markup.
 */
function drawBackdrop(backdrop: Backdrop, palette: Palette) {
  if (backdrop === 'none') return '';
  const colour =
    backdrop === 'white'
      ? '#ffffff'
      : palette.radial(470, 400, 820, 820, [
          [0, '#f8f7f5'],
          [0.6, '#f2f1ee'],
          [1, '#e8e6e2'],
        ]);
  return `<rect width="1000" height="1000" fill="${colour}"/>`;
}

export const picture = (width: number, height: number, palette: Palette, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${palette.markup}${parts.join('')}</svg>`;

/**
 * Each picture gets a new palette, so it carries only its own definitions. Both drawings are
 * arguments, and so are complete when picture reads the palette.
 */
export function drawProduct(look: Look, angle: Angle, backdrop: Backdrop = 'studio'): string {
  const palette = new Palette();
  return picture(1000, 1000, palette, drawBackdrop(backdrop, palette), drawCutout(look, angle, palette));
}
