import { Config } from 'core-config';
import { pickupReadyAnimations } from 'core-resources';
import { Box, LottieBox } from 'core-ui';
import { useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

/** Short films behind the code, one after another, beginning anywhere. */
export function Celebration() {
  const isStill = useReducedMotion();
  const [index, setIndex] = useState(() => Math.floor(Math.random() * pickupReadyAnimations.length));
  const source = pickupReadyAnimations[index % pickupReadyAnimations.length];
  if (isStill || !source || !Config.IS_TROVANA) return null;
  return (
    <Box absolute inset={0} pointerEvents="none">
      <LottieBox
        key={index}
        source={source}
        loop={false}
        resizeMode="cover"
        onAnimationFinish={() => setIndex(index + 1)}
      />
    </Box>
  );
}
