import { Logger } from 'core-utils';
import { useEffect } from 'react';
import Svg from 'react-native-svg';

import { drawings } from './drawings';
import { Measure, WIDTH } from './Measure';
import type { IllustrationName } from './mapping';

/** Shows where the measures of a chart are taken. */
export function Illustration({ illustration }: { illustration: IllustrationName }) {
  const drawing = drawings[illustration];
  useEffect(() => {
    if (!drawing) Logger.sentry.captureMessage(`Illustration - Unknown illustration - ${illustration}`);
  }, [drawing, illustration]);
  if (!drawing) return null;

  const { Figure, height, measures, box } = drawing;
  return (
    <Svg width={box?.width ?? WIDTH} height={box?.height ?? height} viewBox={`0 0 ${WIDTH} ${height}`}>
      <Figure />
      {measures.map((measure) => (
        <Measure key={measure.label} {...measure} />
      ))}
    </Svg>
  );
}
