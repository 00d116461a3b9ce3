import { scratchPointerAnimation } from 'core-resources';
import { duration } from 'core-theme';
import { ABox, LottieBox } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

export const ScratchPointer = () => (
  <ABox entering={FadeIn.delay(duration.d300)} pointerEvents="none">
    <LottieBox source={scratchPointerAnimation} width={80} height={80} resizeMode="cover" />
  </ABox>
);
