import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { Row } from '../../atoms/Row';
import { Dot } from './Dot';

interface Props {
  /** Number of pages. */
  length: number;
  /** The pager's offset in points. Its pages are as wide as the window. */
  scrollX: SharedValue<number>;
}

export const LazyPaginator = memo(function LazyPaginator({ length, scrollX }: Props) {
  return (
    <Row wide>
      {Array.from({ length }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its page number
        <Dot key={index} index={index} scrollX={scrollX} />
      ))}
    </Row>
  );
});
