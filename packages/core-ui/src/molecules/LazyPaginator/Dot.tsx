import { spacing, useTheme } from 'core-theme';
import { useWindowDimensions } from 'react-native';
import { interpolate, interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';

interface Props {
  index: number;
  scrollX: SharedValue<number>;
}

export function Dot({ index, scrollX }: Props) {
  const { width } = useWindowDimensions();
  const { singletons, grayBorder } = useTheme().colors;
  const style = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(scrollX.get() / width - index), 1);
    return {
      width: interpolate(distance, [0, 1], [spacing.s16, spacing.s8]),
      borderColor: interpolateColor(distance, [0, 1], [singletons.black, grayBorder]),
      backgroundColor: interpolateColor(distance, [0, 1], [singletons.black, singletons.white]),
    };
  });
  return <ABox w="s8" h="s8" mx="s2" borderRadius="rb8" borderWidth="s1" style={style} />;
}
