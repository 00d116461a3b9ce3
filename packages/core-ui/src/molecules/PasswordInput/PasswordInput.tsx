/*
 * Wraps the text field for passwords, with an eye button that shows or hides what is typed. The
 * field's value stays with the caller; only the visibility is kept here.
 */
import { useBoolean, useTranslation } from 'core-hooks';

import { GlyphIcon } from '../../atoms/GlyphIcon';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { TextInput, type TextInputProps } from '../../atoms/TextInput';

export interface PasswordInputProps extends TextInputProps {
  /** For a password that is being made up: phones offer to create and to save one. */
  isNewPassword?: boolean;
}

/**
 * The caller's props are spread first, so the settings after them win: a `secureTextEntry` or
 * `accessoryRight` passed in has no effect.
 */
export function PasswordInput({ isNewPassword = false, ...props }: PasswordInputProps) {
  const { t } = useTranslation();
  // Starts hidden. The switch reports the opposite, "checked" meaning visible, which is why its
  // label can stay the same in both states.
  const [isHidden, toggle] = useBoolean(true);
  return (
    <TextInput
      {...props}
      keyboardType="default"
      autoComplete={isNewPassword ? 'new-password' : 'current-password'}
      textContentType={isNewPassword ? 'newPassword' : 'password'}
      secureTextEntry={isHidden}
      autoCorrect={false}
      autoCapitalize="none"
      accessoryRight={
        <PressableOpacity
          accessibilityRole="switch"
          accessibilityLabel={t('general.show')}
          accessibilityState={{ checked: !isHidden }}
          opacityStrength="high"
          onPress={toggle}
          hitSlop={12}
          p="s4"
        >
          <GlyphIcon name={isHidden ? 'eye' : 'eye-with-line'} size={16} color="primary.base" />
        </PressableOpacity>
      }
    />
  );
}
