/*
 * Renders a cancel button that opens by itself once, after a delay, when it is mounted. One
 * progress value drives two styles: the outer frame grows from no width, and the button inside
 * keeps its full width while its offset shrinks to 0.
 */
import { useTranslation } from 'core-hooks';
import { Device, duration } from 'core-theme';
import { useEffect } from 'react';
import { Easing, interpolate, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';

const LETTER_WIDTH = 10.8;

/** Slides in beside the field, which makes room for it. */
export function Cancel({ onCancel }: { onCancel: () => void }) {
  const { t } = useTranslation();
  const label = t('general.cancel');
  // Estimated from the number of letters, not measured: "Cancel" gets 6 × 10.8 = 64.8 points. Text
  // that needs more is cut off, as it has a single line.
  const width = label.length * LETTER_WIDTH;
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withDelay(duration.d250, withTiming(1, { duration: duration.d200, easing: Easing.linear })));
  }, [progress]);

  const frame = useAnimatedStyle(() => ({ width: width * progress.get() }));
  // Halfway, at a full width of 64.8, the frame is 32.4 wide and the button hangs 32.4 over its
  // right edge, where it is clipped.
  const slide = useAnimatedStyle(() => ({ right: interpolate(progress.get(), [0, 1], [-width, 0]) }));

  return (
    <ABox tall overflow="hidden" style={frame}>
      <ABox absolute top={0} bottom={0} w={width} style={slide}>
        <PressableOpacity
          cancelable={false}
          onPress={onCancel}
          flex={1}
          justify="center"
          testID={Device.selectOnlyIOS(testID.home.searchCancel)}
        >
          <Text textAlign="right" numberOfLines={1} m={0} testID={Device.selectOnlyAndroid(testID.home.searchCancel)}>
            {label}
          </Text>
        </PressableOpacity>
      </ABox>
    </ABox>
  );
}
