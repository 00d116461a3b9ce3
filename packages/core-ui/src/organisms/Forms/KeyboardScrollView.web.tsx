import type { Ref } from 'react';
import { ScrollView } from 'react-native';
import type { KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';

import { STICKY_HEADER_HEIGHT } from './stickyHeaderHeight';

type KeyboardScrollViewProps = KeyboardAwareScrollViewProps;

/** A field's message stands below it. */
const MESSAGE_HEIGHT = 40;

/** Browsers bring the field in use into view themselves, and only need to know what lies over the edges. */
export function KeyboardScrollView({
  bottomOffset = 0,
  style,
  ...props
}: KeyboardScrollViewProps & { ref?: Ref<ScrollView> }) {
  const edges: object = {
    scrollPaddingTop: props.stickyHeaderIndices ? STICKY_HEADER_HEIGHT : 0,
    scrollPaddingBottom: bottomOffset + MESSAGE_HEIGHT,
  };
  return <ScrollView style={[edges, style]} {...props} />;
}
