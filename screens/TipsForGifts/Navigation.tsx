/*
 * Lays a bar over the gift page whose surface and title follow the scroll position. The position
 * is a shared value, read inside the animated styles, so scrolling needs no React render.
 */
import { useSafeGoBack, useTopNavigationHeight } from 'core-hooks';
import { ABox, Box, Text, TopNavigation } from 'core-ui';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { HERO_HEIGHT } from './heroHeight';

interface Props {
  scrollY: SharedValue<number>;
  title?: string | null;
  /** Without a picture below it the white cross needs the bar's own colour. */
  hasHero: boolean;
}

/** Fades in as the hero leaves. */
export function Navigation({ scrollY, title, hasHero }: Props) {
  const { top } = useTopNavigationHeight();
  // The scroll distance at which the hero's picture ends at the bar's lower edge.
  const way = HERO_HEIGHT - top;
  // With a way of 500, a scroll of 250 gives 0.5; clamping holds the ends at 0 and 1.
  const surface = useAnimatedStyle(() => ({
    opacity: hasHero ? interpolate(scrollY.get(), [0, way], [0, 1], 'clamp') : 1,
  }));
  // The title switches within the last point: hidden at 499, full at 500.
  const text = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [way - 1, way], [0, 1], 'clamp') }));
  return (
    <Box absolute top={0} left={0} right={0} zIndex="z10">
      <TopNavigation
        surface={<ABox absolute inset={0} bg="primary.base" pointerEvents="none" style={surface} />}
        title={
          <ABox px="s50" style={text}>
            <Text fontWeight="heavy" color="singletons.white" textAlign="center" numberOfLines={1}>
              {title}
            </Text>
          </ABox>
        }
        accessoryRight={<TopNavigation.Close color="singletons.white" onPress={useSafeGoBack()} />}
      />
    </Box>
  );
}
