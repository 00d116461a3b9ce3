import { useTranslation } from 'core-hooks';
import type { ComponentPropsWithRef } from 'react';
import { TextInput } from 'react-native';

import { autoComplete, HEIGHT } from './constants';

/** Takes the digits for the cells beneath it: typed, pasted, or offered from a text message. */
export const HiddenTextInput = (props: ComponentPropsWithRef<typeof TextInput>) => (
  <TextInput
    accessibilityLabel={useTranslation().t('general.code')}
    keyboardType="number-pad"
    autoComplete={autoComplete}
    textContentType="oneTimeCode"
    disableFullscreenUI
    caretHidden={false}
    spellCheck={false}
    autoCorrect={false}
    submitBehavior="submit"
    clearButtonMode="never"
    autoCapitalize="characters"
    underlineColorAndroid="transparent"
    multiline={false}
    keyboardAppearance="light"
    // Apple's phones hand no touches to what is entirely clear.
    style={{ position: 'absolute', width: '100%', height: HEIGHT, opacity: 0.011 }}
    {...props}
  />
);
