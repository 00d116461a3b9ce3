/*
 * Moves a save button in from below the bottom edge and out again. Two things decide the
 * direction: the caller's `isShown` and an own flag that is set when `onSave` succeeds. Only the
 * slide that follows a save ends in `onEnd`.
 */
import { showError } from 'core-api';
import { useBusyAction, useLatest } from 'core-hooks';
import { duration } from 'core-theme';
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ABox, Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Divider } from '../../atoms/Divider';
import { Footer } from '../../atoms/Footer';

interface Props {
  label: string;
  /** There is something to save. */
  isShown: boolean;
  onSave: () => Promise<void>;
  /** All is saved, and the footer has left. */
  onEnd: () => void;
}

const HIDDEN = 200;

/** Slides in over an editor once something has changed, and out when it is saved. */
export function SaveFooter({ label, isShown, onSave, onEnd }: Props) {
  const offset = useSharedValue(HIDDEN);
  const [isSaved, setIsSaved] = useState(false);
  const leave = useLatest(onEnd);

  useEffect(() => {
    // A save outweighs `isShown`, which may still be true then. The flag is not reset here, so the
    // footer stays out until it is mounted anew.
    const isOut = !isShown || isSaved;
    const end = () => {
      if (isSaved) leave();
    };
    offset.set(
      withTiming(isOut ? HIDDEN : 0, { duration: duration.d500 }, (isFinished) => {
        // The callback runs on the UI thread, and `end` has to be sent back to the React Native
        // thread. A slide that another one interrupts arrives with `isFinished` false and ends
        // nothing.
        if (isFinished) scheduleOnRN(end);
      }),
    );
  }, [isShown, isSaved, offset, leave]);

  const [save, isBusy] = useBusyAction(async () => {
    try {
      await onSave();
      // Reached only when `onSave` resolves. After an error the footer stays for another try.
      setIsSaved(true);
    } catch (error) {
      showError(error);
    }
  });
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <ABox absolute left={0} right={0} bottom={0} style={slide} aria-hidden={!isShown}>
      <Footer>
        <Divider />
        <Box px="s16" pt="s12">
          <Button onPress={save} isLoading={isBusy}>
            {label}
          </Button>
        </Box>
      </Footer>
    </ABox>
  );
}
