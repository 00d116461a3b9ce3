import { useTranslation } from 'core-hooks';
import type { TextKey } from 'locales';
import { Rect, Text } from 'react-native-svg';

import { sizeGuideColors, sizeGuideText } from './style';

const THICKNESS = 2;
/** All drawings are that wide. */
export const WIDTH = 290;

export interface MeasureProps {
  label: TextKey;
  /** Where the label's letters stand. */
  baseline: number;
  /** Across what is measured, or along it. */
  line: { y: number; from: number; to: number } | { x: number; from: number; to: number };
  /** The height at which a line along something is led to its label. */
  leader?: number;
  /** How far dark clothes reach beside the line. */
  darkUntil?: number;
}

/** A line over what is measured, led to the name of the measure at the right edge. */
export function Measure({ label, baseline, line, leader = 0, darkUntil = 0 }: MeasureProps) {
  const { t } = useTranslation();
  const { measureLine, descLine, descDarkLine } = sizeGuideColors;
  const length = line.to - line.from;
  const isAcross = 'y' in line;
  const y = isAcross ? line.y : leader;
  const start = isAcross ? line.to : line.x + THICKNESS;
  const change = Math.max(start, darkUntil);
  return (
    <>
      {isAcross ? (
        <Rect x={line.from} y={y} width={length} height={THICKNESS} fill={measureLine} />
      ) : (
        <Rect x={line.x} y={line.from} width={THICKNESS} height={length} fill={measureLine} />
      )}
      {change > start ? <Rect x={start} y={y} width={change - start} height={THICKNESS} fill={descDarkLine} /> : null}
      <Rect x={change} y={y} width={WIDTH - change} height={THICKNESS} fill={descLine} />
      <Text {...sizeGuideText} x={WIDTH} y={baseline} textAnchor="end">
        {t(label)}
      </Text>
    </>
  );
}
