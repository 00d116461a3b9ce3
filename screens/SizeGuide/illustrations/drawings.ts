import type { ComponentType } from 'react';

import { HeadSilhouette } from './HeadSilhouette';
import { KidSilhouette } from './KidSilhouette';
import { ManSilhouette } from './ManSilhouette';
import type { MeasureProps } from './Measure';
import type { IllustrationName } from './mapping';
import { Foot, InnerSole } from './soles';
import { Toddler } from './Toddler';
import { WomanSilhouette } from './WomanSilhouette';

interface Drawing {
  /** What lies below it is cut off. */
  height: number;
  Figure: ComponentType;
  measures: MeasureProps[];
  /** Drawn in another size than its own. */
  box?: { width: number; height: number };
}

const across = (label: MeasureProps['label'], y: number, from: number, to: number): MeasureProps => ({
  label,
  line: { y, from, to },
  baseline: y - 10,
});

const CHEST = 'catalog.detail.size_guide.chest';
const WAIST = 'catalog.detail.size_guide.waist';
const HIPS = 'catalog.detail.size_guide.hip';
const INSEAM = 'catalog.detail.size_guide.inseam';
const HEIGHT = 'catalog.detail.size_guide.height';

const menWaist = across(WAIST, 220, 58, 152);
const menHips = across(HIPS, 302, 47, 163);
const sole = { line: { x: 79, from: 0, to: 390 }, leader: 194, baseline: 188 };

export const drawings: Record<IllustrationName, Drawing> = {
  Caps: {
    height: 275,
    Figure: HeadSilhouette,
    measures: [across('catalog.detail.size_guide.head', 55, 92, 198)],
    box: { width: 351, height: 381 },
  },
  Footwear: { height: 390, Figure: Foot, measures: [{ label: 'catalog.detail.size_guide.foot', ...sole }] },
  Insole: { height: 390, Figure: InnerSole, measures: [{ label: 'catalog.detail.size_guide.insole', ...sole }] },
  Kids: {
    height: 480,
    Figure: KidSilhouette,
    measures: [{ label: HEIGHT, line: { x: 89, from: 0, to: 480 }, leader: 245, baseline: 235, darkUntil: 126 }],
  },
  Toddlers: {
    height: 350,
    Figure: Toddler,
    measures: [{ label: HEIGHT, line: { x: 89, from: 0, to: 350 }, leader: 180, baseline: 170, darkUntil: 124 }],
  },
  MenTop: { height: 390, Figure: ManSilhouette, measures: [across(CHEST, 153, 49, 161), menWaist, menHips] },
  MenSwimmingBottom: { height: 390, Figure: ManSilhouette, measures: [menWaist, menHips] },
  MenBottom: {
    height: 650,
    Figure: ManSilhouette,
    measures: [menWaist, menHips, { label: INSEAM, line: { x: 104, from: 330, to: 622 }, leader: 460, baseline: 450 }],
  },
  WomenTop: {
    height: 390,
    Figure: WomanSilhouette,
    measures: [across(CHEST, 155, 55, 156), across(WAIST, 220, 67, 143), across(HIPS, 306, 45, 164)],
  },
  WomenBottom: {
    height: 650,
    Figure: WomanSilhouette,
    measures: [
      across(WAIST, 225, 67, 143),
      across(HIPS, 305, 46, 164),
      { label: INSEAM, line: { x: 105, from: 320, to: 622 }, leader: 470, baseline: 460 },
    ],
  },
};
