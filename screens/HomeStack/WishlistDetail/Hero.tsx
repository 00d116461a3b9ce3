import { ABox, Box, Gradient, Image, Text } from 'core-ui';
import { memo } from 'react';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { HERO_TITLE_DIVIDER_HEIGHT, HERO_TITLE_HEIGHT } from './sizes';

interface Props {
  scrollY: SharedValue<number>;
  /** The hero is a square as wide as the window. */
  size: number;
}

/** Grows while the page is pulled down. */
export function Hero({ scrollY, size, picture }: Props & { picture?: string | null }) {
  const zoom = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(scrollY.get(), [-size, 0], [3, 1], 'clamp') }],
  }));
  return (
    <ABox w={size} h={size} bg="backgroundLight" style={zoom}>
      {picture ? <Image source={picture} width={size} height={size} /> : null}
      <Gradient colors={['transparent', 'rgba(0,0,0,0.1)', 'rgba(0,0,0,0.5)']} locations={[0.7, 0.8, 1]} />
    </ABox>
  );
}

/** Lies over the picture's lower edge, at the top of the list. */
Hero.Title = memo(function Title({ name, text }: { name?: string | null; text?: string | null }) {
  return (
    <>
      <Box h={HERO_TITLE_HEIGHT} px="s16" justify="center">
        <Text fontFamily="orvek" fontSize="xl" color="singletons.white" accessibilityRole="header" m={0}>
          {name}
        </Text>
        {text ? (
          <Text fontFamily="orvek" fontSize="xs" color="singletons.white" m={0}>
            {text}
          </Text>
        ) : null}
      </Box>
      <Box wide h={HERO_TITLE_DIVIDER_HEIGHT} bg="background" />
    </>
  );
});

/** Covers the picture as the products slide over it. */
Hero.Surface = function Surface({ scrollY, way }: { scrollY: SharedValue<number>; way: number }) {
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0.4 * way, 0.8 * way, way], [0, 0.9, 1], 'clamp'),
  }));
  return <ABox absolute inset={0} bg="surface.light" pointerEvents="none" style={style} />;
};
