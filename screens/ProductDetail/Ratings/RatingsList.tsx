import { spacing } from 'core-theme';
import { AScrollView, Box, CardReview } from 'core-ui';
import { useWindowDimensions } from 'react-native';

import type { useReviews } from '../hooks/useReviews';

/** Browsers stop at the cards' edges: this leaves the first one's margin before them. The phones' types don't know it. */
const SNAP_PADDING = { scrollPaddingLeft: spacing.s16 } as object;

/** The first reviews, a card each, as high as the highest of them. */
export function RatingsList({ data }: { data: ReturnType<typeof useReviews>['reviews'] }) {
  const { width } = useWindowDimensions();
  return (
    <AScrollView
      horizontal
      pagingEnabled
      snapToInterval={width - spacing.s24}
      decelerationRate="fast"
      disableIntervalMomentum
      overScrollMode="never"
      style={SNAP_PADDING}
    >
      {data.map((review, index) => (
        <Box
          key={review.id}
          flexGrow={1}
          w={width - spacing.s32}
          ml={index === 0 ? 's16' : 's0'}
          mr={index === data.length - 1 ? 's16' : 's8'}
          px="s8"
          py="s16"
          bg="backgroundLight"
        >
          <CardReview {...review} />
        </Box>
      ))}
    </AScrollView>
  );
}
