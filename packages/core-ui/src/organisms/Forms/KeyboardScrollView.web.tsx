import type { Ref } from 'react';
import { ScrollView } from 'react-native';
import type { KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';

import { STICKY_HEADER_HEIGHT } from './stickyHeaderHeight';

type KeyboardScrollViewProps = KeyboardAwareScrollViewProps;

/** Browsers bring the field in use into view themselves, and only need to know what lies over the edges. */
export function KeyboardScrollView({
  bottomOffset,
  style,
  ...props
}: KeyboardScrollViewProps & { ref?: Ref<ScrollView> }) {
  const edges: object = {
    scrollPaddingTop: props.stickyHeaderIndices ? STICKY_HEADER_HEIGHT : 0,
    scrollPaddingBottom: bottomOffset,
  };
  return <ScrollView style={[edges, style]} {...props} />;
}
