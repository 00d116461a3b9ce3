import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { ASPECT_RATIO_ITEM, ITEM_SIZE } from './sizes';

interface Props {
  uri: string;
  onPress: () => void;
  /** Distance from the middle of the strip, in thumbnails. */
  animationValue: SharedValue<number>;
}

export function OutfitCarouselItem({ uri, onPress, animationValue }: Props) {
  const picture = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(animationValue.get()), [0, 1, 2], [1, 0.8, 0.4]),
  }));
  const veil = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.abs(animationValue.get())) }));
  return (
    // The strip is one piece for readers of the screen, with steps of its own.
    <PressableOpacity accessible={false} onPress={onPress} w={ITEM_SIZE} aspectRatio={ASPECT_RATIO_ITEM}>
      <ABox tall wide style={picture}>
        <Image source={uri} recyclingKey={uri} width="100%" height="100%" />
      </ABox>
      <ABox absolute inset={0} bg="backgroundLight:o70" pointerEvents="none" style={veil} />
    </PressableOpacity>
  );
}
