import type { ComponentProps } from 'react';
import { type Insets, Pressable, View } from 'react-native';

import { ariaState } from './ariaState';
import { rememberOpener } from './readerWay';

const SIDES = ['top', 'bottom', 'left', 'right'] as const;

/** Room around a small control that takes its touches, too. */
function TouchRoom({ hitSlop }: { hitSlop: Insets | number }) {
  const sizes = SIDES.map((side) => [side, -(typeof hitSlop === 'number' ? hitSlop : (hitSlop[side] ?? 0))]);
  return <View style={{ position: 'absolute', ...Object.fromEntries(sizes) }} />;
}

/** In browsers React Native drops `accessibilityState`, `accessible` and `hitSlop` without a word. */
export const PlatformPressable = ({
  accessibilityState,
  accessible,
  hitSlop,
  children,
  ...props
}: ComponentProps<typeof Pressable>) => (
  <Pressable
    tabIndex={accessible === false ? -1 : undefined}
    {...ariaState(accessibilityState, props.accessibilityRole)}
    {...props}
    onPress={rememberOpener(props.onPress)}
  >
    {(state) => (
      <>
        {hitSlop ? <TouchRoom hitSlop={hitSlop} /> : null}
        {typeof children === 'function' ? children(state) : children}
      </>
    )}
  </Pressable>
);
