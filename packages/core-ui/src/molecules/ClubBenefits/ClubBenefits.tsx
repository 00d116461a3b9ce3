/*
 * Runs the benefit cards through a looping carousel whose pages are as wide as the window, while
 * `place` moves the narrower cards close enough for the neighbours to be seen. A card's distance
 * from the middle sets its position, its scale and its backdrop. The carousel moves by itself once
 * `useDelayRender` reports ready, but not for people who have asked for reduced motion.
 */
import { useDelayRender } from 'core-hooks';
import { spacing } from 'core-theme';
import { useWindowDimensions } from 'react-native';
import { Extrapolation, interpolate, useReducedMotion } from 'react-native-reanimated';

import { Box } from '../../atoms/Box';
import { Carousel } from '../Carousel';
import { type Benefit, ClubBenefit } from './ClubBenefit';
import { ITEM_WIDTH, SLIDE_HEIGHT } from './geometry';

const PAUSE = 1000;

/** An endless row of cards that moves by itself, with the neighbours peeking in at both sides. */
export function ClubBenefits({ benefits }: { benefits?: readonly Benefit[] | null }) {
  const { width } = useWindowDimensions();
  const isReady = useDelayRender(1500);
  const isStill = useReducedMotion();
  // The left edge of a card in the middle: a window 400 wide and a card 180 wide give 110.
  const centre = width / 2 - ITEM_WIDTH / 2;

  // The scale is clamped at 0.8, but the shift is not: a card more than one place away goes on
  // moving outwards instead of stopping on top of its neighbour.
  const place = (position: number) => {
    'worklet';
    const left = centre - ITEM_WIDTH - spacing.s32;
    const right = centre + ITEM_WIDTH - spacing.s12;
    return {
      transform: [
        { translateX: interpolate(position, [-1, 0, 1], [left, centre, right]) },
        { scale: interpolate(position, [-1, 0, 1], [0.8, 1, 0.8], Extrapolation.CLAMP) },
      ],
    };
  };

  return (
    <Box wide>
      <Carousel
        data={[...(benefits ?? [])]}
        itemSize={width}
        renderWindowSize={3}
        loop
        snapMode="page"
        overscrollEnabled={false}
        autoplay={isReady && !isStill}
        autoplayInterval={PAUSE}
        animation={{ type: 'timing', duration: 1000 }}
        style={{ width, height: SLIDE_HEIGHT, overflow: 'visible' }}
        onConfigurePanGesture={(gesture) => gesture.activeOffsetX([-20, 20]).activeOffsetY([-20, 20])}
        itemAnimation={place}
        renderItem={({ item, relativeProgress }) => (
          <ClubBenefit title={item.title} icon={item.icon} animationValue={relativeProgress} />
        )}
      />
    </Box>
  );
}
