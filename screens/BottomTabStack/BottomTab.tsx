import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useBottomTabHeight } from 'core-hooks';
import { Routes } from 'core-routes';
import { useBottomTabStore } from 'core-stores';
import { duration } from 'core-theme';
import { ABox, Box, Indicator, Row, STRIPE_COLOR } from 'core-ui';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { InfoStripe } from './InfoStripe';
import { TabButton } from './TabButton';
import { useInfoStripes } from './useInfoStripes';
import { useTabFrames } from './useTabFrames';

const hasGiftGuide = (state: BottomTabBarProps['state']) =>
  state.routes.some((tab) => tab.state?.routes.some(({ name }) => name === Routes.TROVANA_GIFT_GUIDE));

/** The bar slides away while a list scrolls, and back. Only the other phone platform fades it too. */
function useVisibility(distance: number) {
  const visibility = useBottomTabStore.use.visibility();
  const opacity = useSharedValue(1);
  const offset = useSharedValue(0);
  useEffect(() => {
    if (!visibility) return;
    const isVisible = visibility === 'visible';
    const timing = { duration: isVisible ? duration.d300 : duration.d400, easing: Easing.linear };
    opacity.set(withTiming(isVisible ? 1 : 0, timing));
    offset.set(withTiming(isVisible ? 0 : distance, timing));
  }, [visibility, distance, opacity, offset]);
  return {
    slide: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] })),
    fade: useAnimatedStyle(() => ({ opacity: Platform.OS === 'ios' ? opacity.get() : 1 })),
  };
}

export function BottomTab({ state, descriptors, navigation }: BottomTabBarProps) {
  const { height, bottom } = useBottomTabHeight();
  const { data, isExcluded, showInfoStripes } = useInfoStripes(state.index);
  const { slide, fade } = useVisibility(height - bottom);
  const { row, frames, measure, setButton } = useTabFrames(state.routes.length);
  const focus = useSharedValue(state.index);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list that is left while it glides never shows the bar again
  useEffect(() => useBottomTabStore.getState().setVisibility('visible'), [state]);
  useEffect(() => {
    focus.set(withTiming(state.index, { duration: duration.d200, easing: Easing.inOut(Easing.sin) }));
  }, [focus, state.index]);

  const isStripeAllowed = showInfoStripes && !hasGiftGuide(state);
  return (
    <Box absolute left={0} right={0} bottom={0} zIndex="z50" pointerEvents="box-none">
      <ABox style={slide} pointerEvents="box-none">
        {data && isStripeAllowed && (
          <InfoStripe data={data} showInfoStripes={showInfoStripes} isExcluded={isExcluded} height={height} />
        )}
        <Box bg={isStripeAllowed && !isExcluded ? STRIPE_COLOR : 'transparent'}>
          <ABox h={height} bg="surface.light" style={fade}>
            <Row ref={row} mx="s8" onLayout={measure} accessibilityRole="tablist">
              {frames.length > 0 && (
                <Indicator measures={frames} currentIndex={focus} routesLength={state.routes.length} />
              )}
              {state.routes.map((route, index) => (
                <TabButton
                  key={route.key}
                  routeKey={route.key}
                  name={route.name}
                  index={index}
                  isFocused={state.index === index}
                  label={descriptors[route.key]?.options.tabBarAccessibilityLabel}
                  navigation={navigation}
                  setButton={setButton}
                />
              ))}
            </Row>
          </ABox>
        </Box>
      </ABox>
    </Box>
  );
}
