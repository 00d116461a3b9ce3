/*
 * Lays a bar over the wishlist page that fades in as the page scrolls. Both opacities are worked
 * out from `scrollY` in animated styles, so scrolling changes them without rendering the component
 * again.
 */
import { useSafeGoBack } from 'core-hooks';
import { ABox, Box, Text, TopNavigation } from 'core-ui';
import { StyleSheet } from 'react-native';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface Props {
  scrollY: SharedValue<number>;
  /** How far the page scrolls until the hero has gone behind the bar. */
  way: number;
  title?: string | null;
}

export function Header({ scrollY, way, title }: Props) {
  const goBack = useSafeGoBack();
  // Switches within the last point before `way`: with a `way` of 300 the surface is clear up to
  // 299 and full from 300.
  const surface = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [way - 1, way], [0, 1], 'clamp') }));
  // Starts earlier than the surface: with a `way` of 300 the title is clear up to 165, half there
  // at 232.5 and full at 300.
  const name = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [0.55 * way, way], [0, 1], 'clamp') }));
  return (
    <Box absolute top={0} left={0} right={0} zIndex="z100" pointerEvents="box-none">
      <TopNavigation
        surface={
          <Box absolute inset={0} pointerEvents="none">
            <TopNavigation.Fade />
            <ABox style={[StyleSheet.absoluteFill, surface]}>
              <TopNavigation.Surface divider />
            </ABox>
          </Box>
        }
        title={
          <ABox mx="s66" style={name}>
            <Text fontWeight="heavy" textAlign="center" numberOfLines={1} m={0}>
              {title}
            </Text>
          </ABox>
        }
        accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />}
      />
    </Box>
  );
}
