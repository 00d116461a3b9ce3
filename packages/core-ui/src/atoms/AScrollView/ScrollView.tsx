import type { ComponentPropsWithRef } from 'react';
import { ScrollView as PlatformScrollView } from 'react-native';

export type ScrollViewProps = ComponentPropsWithRef<typeof PlatformScrollView>;

/** A tap on a button works at once, also while the keyboard is up. */
export const ScrollView = (props: ScrollViewProps) => (
  <PlatformScrollView
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    {...props}
  />
);
