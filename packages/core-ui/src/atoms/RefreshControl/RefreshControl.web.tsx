import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, RefreshControlProps, View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ActivityIndicator } from '../ActivityIndicator';
import { ABox, Box } from '../Box';
import { Center } from '../Center';

/** How far the sign comes down before letting go refreshes. */
const READY = 64;
const REACH = 88;
const SIZE = 40;
/** The sign follows the finger at half its speed. */
const RESISTANCE = 0.5;

const readY = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

interface Props extends RefreshControlProps {
  /** The list, which hands itself over. */
  children?: ReactNode;
}

/** Browsers have no control of this kind: this one looks and works like Android's. */
export function RefreshControl({ refreshing, onRefresh, progressViewOffset = 0, style, children }: Props) {
  const frame = useRef<View>(null);
  const start = useRef<number | null>(null);
  const pull = useSharedValue(0);
  const [isPulled, setIsPulled] = useState(false);

  useEffect(() => pull.set(withTiming(refreshing ? READY : 0)), [pull, refreshing]);

  const isAtTop = () => {
    const list = (frame.current as unknown as HTMLElement | null)?.firstElementChild;
    return !list || list.scrollTop <= 0;
  };
  const begin = (event: GestureResponderEvent) => {
    start.current = !refreshing && isAtTop() ? readY(event) : null;
  };
  const follow = (event: GestureResponderEvent) => {
    if (start.current === null) return;
    if (!isAtTop()) return end();
    const distance = (readY(event) - start.current) * RESISTANCE;
    pull.set(Math.min(REACH, Math.max(0, distance)));
    setIsPulled(distance > 0);
  };
  const end = () => {
    if (start.current === null) return;
    start.current = null;
    setIsPulled(false);
    if (pull.get() >= READY) onRefresh?.();
    pull.set(withTiming(0));
  };

  const sign = useAnimatedStyle(() => ({
    opacity: Math.min(1, pull.get() / READY),
    transform: [{ translateY: pull.get() - SIZE }],
  }));

  return (
    <Box ref={frame} style={style} onTouchStart={begin} onTouchMove={follow} onTouchEnd={end} onTouchCancel={end}>
      {children}
      <ABox absolute top={progressViewOffset} left={0} right={0} align="center" pointerEvents="none" style={sign}>
        <Center
          w={SIZE}
          h={SIZE}
          borderRadius="r50"
          bg="singletons.white"
          style={{ boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' }}
        >
          {/* It would turn unseen, and slow down the scrolling. */}
          <ActivityIndicator animating={isPulled || refreshing} hidesWhenStopped={false} />
        </Center>
      </ABox>
    </Box>
  );
}
