import { wrapPlace } from 'core-utils';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox } from '../Box';
import { Row } from '../Row';

interface Props {
  /** Number of pages. */
  length: number;
  /** The page in view, counted from 0, with fractions between pages. It may run on past the last one in a loop. */
  scrollX: SharedValue<number>;
}

function Dot({ index, length, scrollX }: Props & { index: number }) {
  const style = useAnimatedStyle(() => {
    const around = wrapPlace(scrollX.get() - index, length);
    const distance = Math.min(around, length - around);
    return {
      width: interpolate(distance, [0, 1], [20, 6], 'clamp'),
      opacity: interpolate(distance, [0, 1], [1, 0.5], 'clamp'),
    };
  });
  return <ABox h="s6" borderRadius="r50" bg="singletons.white" style={style} />;
}

/** Page dots over pictures. */
export const Paginator = ({ length, scrollX }: Props) => (
  <Row wide justify="center" gap="s6">
    {Array.from({ length }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its page number
      <Dot key={index} index={index} length={length} scrollX={scrollX} />
    ))}
  </Row>
);
