import { queryClient, useCartQuery } from 'core-api';
import { useBackHandler, useStackCart, useTopNavigationHeight } from 'core-hooks';
import { Haptics } from 'core-services';
import { ABox, Box, TopNavigation } from 'core-ui';
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { HERO_IMAGE_HEIGHT } from './heroHeight';
import { useSlideAway } from './useSlideAway';

interface Props {
  /** How far the list is scrolled. */
  translateY: SharedValue<number>;
  translateYFooter: SharedValue<number>;
}

/** Only a cross over the picture, until the list covers that and the bar gets its own ground. */
export function TopHeader({ translateY, translateYFooter }: Props) {
  const { goMyCart } = useStackCart();
  const { height } = useTopNavigationHeight();
  const slideAway = useSlideAway(translateYFooter);

  const close = async () => {
    await Haptics.impactFeedbackLight();
    // The cart loads while the bar slides: without a network nobody has to wait here.
    void queryClient.invalidateQueries({ queryKey: useCartQuery.getKey() });
    slideAway(goMyCart);
  };
  useBackHandler(() => {
    void close();
    return true;
  });

  const appear = useAnimatedStyle(() => ({
    opacity: interpolate(
      translateY.get(),
      [HERO_IMAGE_HEIGHT / 2, HERO_IMAGE_HEIGHT - height],
      [0, 1],
      Extrapolation.CLAMP,
    ),
  }));
  return (
    <Box absolute top={0} wide zIndex="z100">
      <TopNavigation
        surface={
          <ABox absolute inset={0} style={appear} pointerEvents="none">
            <TopNavigation.Surface divider />
          </ABox>
        }
        accessoryRight={<TopNavigation.Close onPress={close} />}
      />
    </Box>
  );
}
