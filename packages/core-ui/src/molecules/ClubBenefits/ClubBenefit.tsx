/*
 * Draws one benefit card: an icon and a title over a blurred backdrop. The carousel passes in the
 * card's distance from the middle, and the backdrop turns it into the opacity of a white layer, so
 * the card in the middle is nearly solid and its neighbours show the blur.
 */
import { Device, radii } from 'core-theme';
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { ITEM_HEIGHT, ITEM_WIDTH } from './geometry';

export interface Benefit {
  title?: string | null;
  icon?: string | null;
}

interface Props extends Benefit {
  /** 0 in the middle, -1 and 1 one place beside it. */
  animationValue: SharedValue<number>;
}

function Backdrop({ animationValue }: Pick<Props, 'animationValue'>) {
  // Halfway to the next place, at 0.5 or -0.5, the white layer is at half opacity.
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(animationValue.get(), [-1, 0, 1], [0, 1, 0]) }));
  return (
    <Box absolute inset={0} borderRadius="rb8" zIndex="z1" overflow="hidden">
      {/* Strong enough for the dark titles of the outer cards on a dark screen. */}
      <BlurView tint="light" intensity={70} style={[StyleSheet.absoluteFill, { borderRadius: radii.rb8 }]} />
      <ABox flex={1} bg="singletons.white:o90" borderRadius="rb8" style={fade} />
    </Box>
  );
}

/**
 * The contents have the higher zIndex because the backdrop comes later and would otherwise cover
 * them. The icon's box keeps its size when there is no icon, so the title does not move up.
 */
export const ClubBenefit = ({ title, icon, animationValue }: Props) => (
  <Box w={ITEM_WIDTH} h={ITEM_HEIGHT} mt={Device.heightPercentage(10)}>
    <Box wide tall borderRadius="rb8" align="center" justify="center" zIndex="z2">
      <Box pb="s22">
        <Box w="s64" h="s64">
          {icon ? (
            <Image source={icon} width="s64" height="s64" contentFit="contain" cachePolicy="memory-disk" />
          ) : null}
        </Box>
      </Box>
      <Row wide wrap="wrap" justify="center" px="s16">
        <Text fontSize="md" fontWeight="heavy" textAlign="center">
          {title}
        </Text>
      </Row>
    </Box>
    <Backdrop animationValue={animationValue} />
  </Box>
);
