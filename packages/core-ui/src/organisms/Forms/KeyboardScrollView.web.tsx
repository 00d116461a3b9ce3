import type { Ref } from 'react';
import { ScrollView } from 'react-native';
import type { KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';

type KeyboardScrollViewProps = KeyboardAwareScrollViewProps;

/** Browsers keep the field in use in view themselves. */
export const KeyboardScrollView = ({
  bottomOffset: _,
  ...props
}: KeyboardScrollViewProps & { ref?: Ref<ScrollView> }) => <ScrollView {...props} />;
