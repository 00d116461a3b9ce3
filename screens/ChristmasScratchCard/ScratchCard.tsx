import type { ScratchCardDataFragment } from 'core-api';
import { duration } from 'core-theme';
import { ABox, Box, ScratchArea } from 'core-ui';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Prize } from './Prize';

const HEIGHT = 200;

interface Props extends ScratchCardDataFragment {
  isOpened: boolean;
  isFinished: boolean;
  onFinished: () => void;
}

/** Nothing of the prize shows, nor is told to readers of the screen, before its cover is gone. */
export function ScratchCard({ prize, expiration, scratchCardImage, isOpened, isFinished, onFinished }: Props) {
  const width = useWindowDimensions().width - 32;
  const [hasCover, setHasCover] = useState(false);
  const isCovered = !isFinished && Boolean(scratchCardImage);
  return (
    <Box w={width} h={HEIGHT} mx="s16" borderRadius="r16" overflow="hidden" bg="primary.base">
      {(!isCovered || hasCover) && (
        <Box
          absolute
          inset={0}
          aria-hidden={isCovered}
          importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
          pointerEvents={isCovered ? 'none' : 'auto'}
        >
          <Prize {...prize} expires={expiration} isOpened={isOpened} />
        </Box>
      )}
      {isCovered && scratchCardImage && (
        <ABox
          absolute
          inset={0}
          zIndex="z10"
          entering={FadeIn.delay(duration.d300)
            .duration(duration.d250)
            .withCallback((isOver) => {
              'worklet';
              if (isOver) scheduleOnRN(setHasCover, true);
            })}
        >
          <ScratchArea pattern={scratchCardImage} width={width} height={HEIGHT} onFinished={onFinished} />
        </ABox>
      )}
    </Box>
  );
}
