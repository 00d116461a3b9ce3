import { AScrollView } from 'core-ui';
import type { ReactNode } from 'react';
import type { ScrollView } from 'react-native';
import { type AnimatedRef, type SharedValue, useScrollOffset } from 'react-native-reanimated';

interface Props {
  ref: AnimatedRef<ScrollView>;
  /** Follows the scroll offset. */
  translateY: SharedValue<number>;
  children: ReactNode;
}

/** The page: its picture, and the sheet with all else. */
export function ScrollArea({ ref, translateY, children }: Props) {
  useScrollOffset(ref, translateY);
  return (
    <AScrollView
      ref={ref}
      contentContainerStyle={{ flexGrow: 1 }}
      overScrollMode="never"
      // For what is printed on a jersey. Android moves the whole screen up.
      automaticallyAdjustKeyboardInsets
    >
      {children}
    </AScrollView>
  );
}
