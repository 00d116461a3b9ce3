import { useWindowDimensions } from 'react-native';

import { ABox, Box } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import { IMAGE_OFFSET, SLIDE_HEIGHT, SLIDE_WIDTH } from './sizes';

/** Stands in while the campaigns load. It is larger than a slide, so that nothing shows beside it in a pulled page. */
export function SlideEmpty() {
  const { width } = useWindowDimensions();
  return (
    <Box w={SLIDE_WIDTH}>
      <Skeleton>
        <ABox w={width} h={SLIDE_HEIGHT} top={-IMAGE_OFFSET} style={{ transform: [{ scale: 2 }] }} />
      </Skeleton>
    </Box>
  );
}
