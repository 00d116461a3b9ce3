import { useTopNavigationHeight } from 'core-hooks';
import { type ReactElement, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { AText } from '../../atoms/Text';

interface Props {
  /** The list's vertical offset. */
  translateY: SharedValue<number>;
  title: string | ReactElement;
  /** Grows to both sides, for a title in the middle of its row. */
  center?: boolean;
}

/** The first thing in its list. It grows while the list is pulled down. */
export function LargeTitle({ translateY, title, center = false }: Props) {
  const { height } = useTopNavigationHeight();
  const [width, setWidth] = useState(0);

  const zoom = useAnimatedStyle(() => {
    const scale = interpolate(translateY.get(), [-100, 0], [1.4, 1], 'clamp');
    return { transform: [{ translateX: center ? 0 : ((scale - 1) * width) / 2 }, { scale }] };
  });
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth((last) => last || nativeEvent.layout.width);

  return (
    <Box mt={height} align={center ? 'center' : 'flex-start'}>
      {typeof title === 'string' ? (
        <AText fontSize="xl" fontWeight="heavy" accessibilityRole="header" m={0} onLayout={measure} style={zoom}>
          {title}
        </AText>
      ) : (
        <ABox h={30.3} onLayout={measure} style={zoom}>
          {title}
        </ABox>
      )}
    </Box>
  );
}
