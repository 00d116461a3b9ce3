/*
 * Wraps the text input in a button. The outer pressable takes the press, the disabled state and
 * the label that a screen reader speaks, while the input inside is there for its looks, with
 * touches, focus and accessibility switched off. The testID goes to the pressable alone, so a test
 * finds one element and not two.
 */
import { useBoolean } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { TextInput, type TextInputProps } from '../../atoms/TextInput';
import { PlatformPressable } from '../../styling/PlatformPressable';

export interface PressableFieldProps extends TextInputProps {
  onPress: () => void;
}

/** Looks like a text field, yet takes no typing: a press opens whatever the value is picked in. */
export function PressableField({ onPress, testID, isFocused = false, ...props }: PressableFieldProps) {
  // Read here for the button's label and state, yet still passed on to the input. A label of Size
  // with no value and the error Required is spoken as "Size, Required", since empty parts are
  // filtered out.
  const { isDisabled, label, placeholder, value, defaultValue, error } = props;
  const [isPressed, setIsPressed] = useBoolean();
  return (
    <PlatformPressable
      accessibilityRole="button"
      accessibilityLabel={[label ?? placeholder, value ?? defaultValue, error].filter(Boolean).join(', ')}
      accessibilityState={{ disabled: isDisabled, expanded: isFocused }}
      disabled={isDisabled}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      testID={testID}
      style={{ width: '100%' }}
    >
      <Box pointerEvents="none" importantForAccessibility="no-hide-descendants" accessibilityElementsHidden>
        <TextInput
          {...props}
          isFocused={isFocused || isPressed}
          editable={false}
          caretHidden
          tabIndex={-1}
          testID={undefined}
        />
      </Box>
    </PlatformPressable>
  );
}
