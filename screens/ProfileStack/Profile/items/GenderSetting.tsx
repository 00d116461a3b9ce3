/*
 * Draws one choice as a button whose background fades between two theme colours when its selection
 * changes. A shared value runs from 0, not chosen, to 1, chosen, and the animated style turns it
 * into a colour.
 */
import { getColor, useTheme } from 'core-theme';
import { ABox, PressableOpacity, Text } from 'core-ui';
import { memo, useEffect } from 'react';
import { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface Props {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

export const GenderSetting = memo(function GenderSetting({ title, isSelected, onPress }: Props) {
  const theme = useTheme();
  const colors = [getColor(theme, 'backgroundXLight'), getColor(theme, 'surface.light')];
  // Begins at its end value, so a choice made earlier shows its colour at once instead of fading
  // in.
  const progress = useSharedValue(isSelected ? 1 : 0);
  const style = useAnimatedStyle(() => ({ backgroundColor: interpolateColor(progress.get(), [0, 1], colors) }));

  useEffect(() => {
    progress.set(withTiming(isSelected ? 1 : 0));
  }, [isSelected, progress]);

  return (
    <PressableOpacity flex={1} onPress={onPress} accessibilityState={{ selected: isSelected }}>
      <ABox borderRadius="rb8" px="s12" py="s16" style={style}>
        <Text fontSize="xs" fontWeight={isSelected ? 'heavy' : 'regular'} textAlign="center" m={0}>
          {title}
        </Text>
      </ABox>
    </PressableOpacity>
  );
});
