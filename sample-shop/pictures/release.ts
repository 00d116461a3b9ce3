import { findProduct } from '../data/catalogue';
import type { Angle } from './addresses';
import { type BackdropName, backdrops, type Scheme, stage } from './backdrops';
import { drawCutout, picture } from './draw';
import { brightness, darker, lighter, mix, moved, Palette } from './paint';
import { lookOf } from './styles';

interface Shot {
  backdrop: BackdropName;
  angle: Angle;
  size: number;
  turn: number;
  isOnStage?: boolean;
}

const SHOTS: Shot[] = [
  { backdrop: 'rays', angle: 'side', size: 940, turn: -14 },
  { backdrop: 'sun', angle: 'side', size: 800, turn: 0, isOnStage: true },
  { backdrop: 'arches', angle: 'pair', size: 860, turn: 0 },
  { backdrop: 'blocks', angle: 'top', size: 860, turn: 0 },
  { backdrop: 'plain', angle: 'back', size: 800, turn: 0 },
  { backdrop: 'confetti', angle: 'sole', size: 840, turn: 8 },
  { backdrop: 'wind', angle: 'inside', size: 980, turn: 20 },
  { backdrop: 'sun', angle: 'pair', size: 900, turn: -6 },
];

/** A loud shoe stands before a dark wall, a dark one before its own accents. */
function schemeOf({
  body,
  panel,
  accent,
  sole,
}: {
  body: string;
  panel: string;
  accent: string;
  sole: string;
}): Scheme {
  const wall =
    brightness(body) > 0.42 ? darker(brightness(accent) > 0.75 ? panel : accent, 0.5) : mix(sole, accent, 0.2);
  const disc = brightness(wall) > 0.5 ? lighter(accent, 0.3) : mix(wall, accent, 0.55);
  return [wall, mix(wall, disc, 0.4), disc];
}

/** A limited release, staged like a premiere; `number` goes round when there are more pictures than shots. */
export function drawRelease(productId: string, number: number): string | undefined {
  const product = findProduct(productId);
  const shot = SHOTS[number % SHOTS.length];
  if (!product || !shot) return undefined;
  const { backdrop, angle, size, turn, isOnStage } = shot;
  const palette = new Palette();
  const scheme = schemeOf(product.colourway);
  const ground = backdrops[backdrop](1000, 1000, scheme, palette);
  const y = isOnStage ? 520 : 500;
  return picture(
    1000,
    1000,
    palette,
    ground,
    isOnStage ? stage(500, 668, 380, 150, scheme[2], palette) : '',
    moved(
      `translate(500 ${y}) rotate(${turn}) scale(${size / 1000}) translate(-500 -500)`,
      drawCutout(lookOf(product), angle, palette, turn !== 0),
    ),
  );
}
