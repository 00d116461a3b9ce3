/*
 * Takes a one-time code through one hidden text input and shows its digits in separate cells. Text
 * from the input passes `readCode`, lands in `latest` and in React state, and the last digit calls
 * `onComplete`. The caller then answers through the handle's `setState`, which picks the message
 * or spinner below and hides the resend part on success. `latest` and the React state hold the
 * same values and must be changed together, since the handle reads the first and the screen draws
 * the second.
 */
import { useAnnouncement, useBoolean, useTranslation } from 'core-hooks';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { FadeIn, LinearTransition } from 'react-native-reanimated';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { ABox, Box } from '../../atoms/Box';
import { GlyphIcon } from '../../atoms/GlyphIcon';
import { ARow, Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { Cell } from './Cell';
import { WIDTH } from './constants';
import { ErrorInfo } from './ErrorInfo';
import { HiddenTextInput } from './HiddenTextInput';
import { ResendCode } from './ResendCode';
import { readCode } from './readCode';

export type ConfirmationCodeState = 'idle' | 'loading' | 'success' | 'error';

export interface ConfirmationCodeHandle {
  /** Opens the keyboard. */
  focus: () => void;
  getValue: () => string;
  getState: () => ConfirmationCodeState;
  setState: (state: ConfirmationCodeState) => void;
}

interface Props {
  ref?: Ref<ConfirmationCodeHandle>;
  /** How many digits the code has. */
  count: number;
  resend?: string | null;
  /** The last digit is in. The caller checks the code and tells the outcome by `setState`. */
  onComplete?: () => void;
  onExceeded?: () => void;
}

/**
 * At its widest the row leaves this much between cells: six cells have five gaps, hence one GAP is
 * taken off. On narrow screens the cells move closer.
 */
const GAP = 8;

function Accepted() {
  const { t } = useTranslation();
  useAnnouncement(t('screens.otp.form.success'));
  return (
    <ARow pt="s16" gap="s4" align="center" justify="center" entering={FadeIn} accessibilityRole="alert">
      <GlyphIcon name="checkmark-circle-outline" size={16} color="status.success" />
      <Text fontSize="xs" textAlign="center" flexShrink={1} m={0}>
        {t('screens.otp.form.success')}
      </Text>
    </ARow>
  );
}

/** The entry for a one-time code that came by text message. */
export function ConfirmationCode({ ref, count, resend, onComplete, onExceeded }: Props) {
  const input = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  const [state, setState] = useState<ConfirmationCodeState>('idle');
  const [isFocused, setIsFocused] = useBoolean();
  // Callers ask for these from within `onComplete`, before the next drawing.
  const latest = useRef({ code, state });

  // Changes of state go through here, the caller's included, so that `getState` is right at once.
  const changeState = (next: ConfirmationCodeState) => {
    latest.current.state = next;
    setState(next);
  };

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    getValue: () => latest.current.code,
    getState: () => latest.current.state,
    setState: changeState,
  }));

  const type = (text: string) => {
    const { code: before, state: lastState } = latest.current;
    // After a wrong code the next digit begins a new one.
    const isNew = lastState === 'error' && before.length === count && text.length > count;
    // After the wrong code 123456 the input sends 1234567, and slice(6) passes on just 7. A
    // shorter text, as after a deletion, is read whole, so a wrong code can also be corrected.
    const next = readCode(isNew ? text.slice(count) : text, before, count);
    // Text that leads to the same digits must not call `onComplete` a second time, and nothing
    // typed may change the code while it is being checked or once it is accepted.
    if (next === before || lastState === 'loading' || lastState === 'success') return;
    latest.current.code = next;
    setCode(next);
    // Comes before `onComplete`, where the caller may set another state; the other way round would
    // put that back to idle.
    changeState('idle');
    if (next.length === count) onComplete?.();
  };

  return (
    <Box wide align="center">
      <Box wide maxW={count * (WIDTH + GAP) - GAP}>
        <Row justify="space-between" gap="s4">
          {Array.from({ length: count }, (_, position) => (
            <Cell
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its position
              key={position}
              symbol={code[position]}
              isFocused={isFocused && position === code.length}
              hasError={state === 'error'}
            />
          ))}
        </Row>
        <HiddenTextInput
          ref={input}
          value={code}
          onChangeText={type}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
      </Box>
      {state === 'error' && <ErrorInfo />}
      {state === 'success' && <Accepted />}
      {state === 'loading' && (
        <Box pt="s16">
          <ActivityIndicator />
        </Box>
      )}
      {state !== 'success' && (
        <ABox pt="s24" layout={LinearTransition.springify()}>
          <ResendCode resend={resend} onExceeded={onExceeded} />
        </ABox>
      )}
    </Box>
  );
}
