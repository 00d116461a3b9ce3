import { useTopNavigationHeight } from 'core-hooks';
import { getColor, headingCase, useTheme } from 'core-theme';
import { ABox, Box, Image, Text } from 'core-ui';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { HeroDateBadge } from './HeroDateBadge';
import { HeroShade } from './HeroShade';
import { FADE, HEADER_HEIGHT, HEADER_TITLE_HEIGHT } from './sizes';

interface Props {
  scrollY: SharedValue<number>;
  title?: string | null;
  date?: string | null;
  /** The shop's own colours. */
  background?: string | null;
  textColor?: string | null;
  image?: string | null;
}

function useMotion(scrollY: SharedValue<number>, height: number) {
  const backdrop = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(scrollY.get(), [0, height], [0, height / 2], 'clamp') },
      { scale: interpolate(scrollY.get(), [-height / 2, 0, height], [2.5, 1, 1], 'clamp') },
    ],
  }));
  const foreground = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(
          scrollY.get(),
          [-height, -height / 2, 0, height],
          [-height / 40, height / 30, 0, HEADER_TITLE_HEIGHT / 4],
          'clamp',
        ),
      },
    ],
  }));
  const texts = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [0, FADE / 2, FADE], [1, 0.5, 0]) }));
  return { backdrop, foreground, texts };
}

export function Hero({ scrollY, title, date, background, textColor, image }: Props) {
  const theme = useTheme();
  const { height: barHeight, top } = useTopNavigationHeight();
  const height = barHeight + HEADER_HEIGHT;
  const { backdrop, foreground, texts } = useMotion(scrollY, height);
  const color = background ?? getColor(theme, 'singletons.green');
  return (
    <Box wide h={height} style={{ backgroundColor: color }}>
      {/* Cut off below alone: while the page is pulled down, the picture grows into the room above. */}
      <Box absolute top={-height} left={0} right={0} h={2 * height} overflow="hidden" pointerEvents="none">
        <ABox absolute top={height} left={0} right={0} h={height} style={[{ backgroundColor: color }, backdrop]}>
          {image && <Image source={image} width="100%" height="100%" contentFit="cover" />}
        </ABox>
      </Box>
      <ABox h={height} style={[{ paddingTop: top }, foreground]}>
        <ABox flex={1} justify="flex-end" style={texts}>
          <Box>
            <HeroShade />
            {typeof date === 'string' && <HeroDateBadge date={date} />}
            {title ? (
              <Box h={HEADER_TITLE_HEIGHT} px="s16" justify="center">
                <Text
                  fontSize="2xl"
                  fontWeight="medium"
                  textAlign="center"
                  numberOfLines={2}
                  adjustsFontSizeToFit
                  accessibilityRole="header"
                  textTransform={headingCase}
                  style={{ color: textColor ?? getColor(theme, 'singletons.white') }}
                >
                  {title}
                </Text>
              </Box>
            ) : null}
          </Box>
        </ABox>
      </ABox>
    </Box>
  );
}
