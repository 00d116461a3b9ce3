import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { Box } from '../../atoms/Box';
import { ARow } from '../../atoms/Row';

interface Props {
  children: ReactNode;
  /** Room between two copies, in points. */
  spacing?: number;
  /** Points a frame at 60 frames a second; 0 stands still. */
  speed?: number;
}

const FRAMES = 60;

/** Scrolls its content sideways without end, unless the phone is set to less motion. */
export function Marquee({ children, spacing = 0, speed = 1 }: Props) {
  const [width, setWidth] = useState(0);
  const [step, setStep] = useState(0);
  const isStill = useReducedMotion();
  const isMoving = !isStill && speed > 0 && step > 0 && width > 0;
  const copies = isMoving ? Math.ceil(width / step) + 1 : 1;
  const run = isMoving && {
    animationName: { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: -step }] } },
    animationDuration: (step / (speed * FRAMES)) * 1000,
    animationTimingFunction: 'linear' as const,
    animationIterationCount: 'infinite' as const,
  };
  return (
    // Only in a scroll view may a text be wider than the screen.
    <ScrollView
      horizontal
      // What stands still is moved by hand.
      scrollEnabled={isStill}
      showsHorizontalScrollIndicator={false}
      pointerEvents={isStill ? 'auto' : 'none'}
      contentContainerStyle={{ paddingLeft: isStill ? spacing : 0 }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <ARow style={run}>
        {Array.from({ length: copies }, (_, copy) => (
          <Box
            // biome-ignore lint/suspicious/noArrayIndexKey: copies have nothing but their place
            key={copy}
            pr={spacing}
            aria-hidden={copy > 0}
            onLayout={copy === 0 ? ({ nativeEvent }) => setStep(nativeEvent.layout.width) : undefined}
          >
            {children}
          </Box>
        ))}
      </ARow>
    </ScrollView>
  );
}
