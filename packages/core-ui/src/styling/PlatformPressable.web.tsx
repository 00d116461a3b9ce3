import { useMeantPress } from 'core-hooks';
import { type Insets, Pressable, View } from 'react-native';

import { ariaState } from './ariaState';
import type { PlatformPressableProps } from './PlatformPressable.types';
import { rememberOpener } from './readerWay';

const SIDES = ['top', 'bottom', 'left', 'right'] as const;

/** Room around a small control that takes its touches, too. */
function TouchRoom({ hitSlop }: { hitSlop: Insets | number }) {
  const sizes = SIDES.map((side) => [side, -(typeof hitSlop === 'number' ? hitSlop : (hitSlop[side] ?? 0))]);
  return <View style={{ position: 'absolute', ...Object.fromEntries(sizes) }} />;
}

/** In browsers React Native drops `accessibilityState`, `accessible` and `hitSlop` without a word. */
export function PlatformPressable({
  accessibilityState,
  accessible,
  hitSlop,
  children,
  control,
  restFor,
  ...props
}: PlatformPressableProps) {
  const press = useMeantPress(rememberOpener(props.onPress), { control, restFor, disabled: props.disabled });
  return (
    <Pressable
      tabIndex={accessible === false ? -1 : undefined}
      {...ariaState(accessibilityState, props.accessibilityRole)}
      {...props}
      onPress={press}
    >
      {(state) => (
        <>
          {hitSlop ? <TouchRoom hitSlop={hitSlop} /> : null}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}
