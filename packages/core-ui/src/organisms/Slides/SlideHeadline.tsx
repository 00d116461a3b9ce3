import { headingCase } from 'core-theme';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { AText, type ATextProps } from '../../atoms/Text';
import { SlideBackdrop } from './SlideBackdrop';
import { IMAGE_OFFSET, SLIDE_WIDTH } from './sizes';
import type { HomeCarouselItem } from './types';

interface Props extends Pick<HomeCarouselItem, 'uptitle' | 'title' | 'subtitle' | 'gradient'> {
  scrollX: SharedValue<number>;
}

/** Keeps the white text readable where the picture behind it is a light one. */
const SHADOW = {
  textShadowColor: 'rgba(0, 0, 0, 0.6)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 8,
};

interface LineProps extends ATextProps {
  scrollX: SharedValue<number>;
  /** How far it runs ahead of its slide, as a share of the slide's own way. */
  lead: number;
}

function Line({ scrollX, lead, ...props }: LineProps) {
  const style = useAnimatedStyle(() => {
    const x = Math.min(Math.max(scrollX.get(), -1), 1);
    return {
      opacity: interpolate(x, [-1, 0, 1], [0, 1, 0]),
      transform: [{ translateX: x * lead * SLIDE_WIDTH }],
    };
  });
  return <AText color="singletons.white" textTransform={headingCase} m={0} {...props} style={[SHADOW, style]} />;
}

/** Its lines part as the slide leaves the middle. */
export const SlideHeadline = ({ uptitle, title, subtitle, gradient, scrollX }: Props) => (
  <Row
    absolute
    left={0}
    right={0}
    bottom={IMAGE_OFFSET}
    zIndex="z2"
    pointerEvents="none"
    // The slide's button bears these texts as its name.
    aria-hidden
  >
    {gradient ? <SlideBackdrop /> : null}
    <Box flex={1} py="s60" pl="s16" pr="s36">
      {uptitle ? (
        <Line scrollX={scrollX} lead={0.7} fontWeight="medium" numberOfLines={1} mb="s2">
          {uptitle}
        </Line>
      ) : null}
      <Line scrollX={scrollX} lead={0.3} fontSize="lg" fontWeight="heavy" numberOfLines={2}>
        {title}
      </Line>
      {subtitle ? (
        <Line scrollX={scrollX} lead={0.7} fontWeight="medium" numberOfLines={1} mt="s2">
          {subtitle}
        </Line>
      ) : null}
    </Box>
  </Row>
);
