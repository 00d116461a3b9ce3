import { useTopNavigationHeight } from 'core-hooks';
import { pickupFinishedAnimation } from 'core-resources';
import { Box, LottieBox } from 'core-ui';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

/** Once the screen has come in. */
const DELAY = 400;

export function DoneSign() {
  const { width } = useWindowDimensions();
  const { height } = useTopNavigationHeight();
  const [isPlaying, setIsPlaying] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPlaying(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Box wide h={width - height}>
      {isPlaying && <LottieBox source={pickupFinishedAnimation} loop={false} />}
    </Box>
  );
}
