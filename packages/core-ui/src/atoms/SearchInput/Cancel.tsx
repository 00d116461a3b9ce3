import { useLayout, useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { Easing, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { ABox, Box } from '../Box';
import { PressableOpacity } from '../PressableOpacity';
import { ARow } from '../Row';
import { Text } from '../Text';
import { keepFocus } from './AccessoryRight';

interface Props {
  onCancel: () => void;
  isFocused?: boolean;
  /** Slides open with the focus. Otherwise the button is always there. */
  isAnimated?: boolean;
}

function CancelButton({ onCancel }: Pick<Props, 'onCancel'>) {
  const { t } = useTranslation();
  return (
    <PressableOpacity {...keepFocus} onPress={onCancel} cancelable={false} hitSlop={13} align="center" justify="center">
      <Box align="center" justify="center">
        <Text m={0} textAlign="right" numberOfLines={1}>
          {t('general.cancel')}
        </Text>
      </Box>
    </PressableOpacity>
  );
}

function AnimatedCancel({ onCancel, isFocused = false }: Props) {
  const { width, onLayout } = useLayout();
  const shown = useDerivedValue(() => withTiming(isFocused ? width.get() + spacing.s32 : 0, { easing: Easing.linear }));
  const slide = useAnimatedStyle(() => ({ width: shown.get() }));
  return (
    <ARow tall pr="s16" overflow="hidden" style={slide} aria-hidden={!isFocused}>
      <ABox absolute tall left="s16" justify="center">
        <ABox onLayout={onLayout}>
          <CancelButton onCancel={onCancel} />
        </ABox>
      </ABox>
    </ARow>
  );
}

export const Cancel = ({ isAnimated = false, ...props }: Props) =>
  isAnimated ? (
    <AnimatedCancel {...props} />
  ) : (
    <Box px="s16">
      <CancelButton onCancel={props.onCancel} />
    </Box>
  );
