/*
 * Writes a code to the clipboard and swaps the copy glyph for a check mark for a while. A press
 * waits for the clipboard first; only then does the glyph change and the caller hear of it. A
 * failure goes to Sentry and leaves both as they were.
 */
import { duration, spacing } from 'core-theme';
import { Logger } from 'core-utils';
import { setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { FadeIn } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { Button, type ButtonColor } from '../../atoms/Button';
import { GlyphIcon } from '../../atoms/GlyphIcon';

const GLYPH_COLORS = {
  primary: 'primary.base',
  secondary: 'secondary.70',
  tertiary: 'singletons.white',
} as const;

interface Props {
  code: string;
  color?: ButtonColor;
  /** Called after the code has been copied. */
  onPress?: () => void;
}

/** A voucher's code. A press copies it, which a check mark confirms. */
export function CopyButton({ code, color = 'primary', onPress }: Props) {
  const [isCopied, setIsCopied] = useState(false);
  // Also the key of the box around the glyph: a new key mounts the box anew, which plays the fade
  // at each swap.
  const glyph = isCopied ? 'check' : 'copy';

  useEffect(() => {
    if (!isCopied) return;
    // Another press while the check mark shows leaves the state at true, so this timer is not
    // started again.
    const timer = setTimeout(() => setIsCopied(false), duration.d1500);
    return () => clearTimeout(timer);
  }, [isCopied]);

  const copy = async () => {
    try {
      // Browsers that refuse say so without an error.
      if (!(await setStringAsync(code))) throw new Error('The code could not be copied');
    } catch (error) {
      Logger.sentry.captureException(error);
      return;
    }
    setIsCopied(true);
    onPress?.();
  };

  return (
    <Button
      variant="dashed"
      size="lg"
      fullWidth={false}
      color={color}
      onPress={copy}
      accessoryRight={
        <ABox key={glyph} ml={-4} mb="s2" entering={FadeIn}>
          <GlyphIcon name={glyph} size={spacing.s14} color={GLYPH_COLORS[color]} />
        </ABox>
      }
    >
      {code}
    </Button>
  );
}
