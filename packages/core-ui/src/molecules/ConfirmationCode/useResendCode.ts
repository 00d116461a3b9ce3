import { getErrorCode, gqlClient, knowErrorCodes, showError, useSendCodeMutation } from 'core-api';
import { resetTo, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { useEffect, useState } from 'react';

/** How long the screen takes to hide its content before the next one replaces it. */
const LEAVING = 500;

/** Whole seconds, read from the clock each time: a phone that slept has not counted. */
function getSecondsUntil(time?: string | null) {
  const seconds = time ? Math.trunc((Date.parse(time) - Date.now()) / 1000) : 0;
  return Math.max(seconds, 0);
}

function useSecondsUntil(start?: string | null) {
  const [time, setTime] = useState(start);
  const [secondsLeft, setSecondsLeft] = useState(() => getSecondsUntil(start));
  const isCounting = secondsLeft > 0;

  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(() => setSecondsLeft(getSecondsUntil(time)), 1000);
    return () => clearInterval(timer);
  }, [isCounting, time]);

  const restart = (next?: string | null) => {
    setTime(next);
    setSecondsLeft(getSecondsUntil(next));
  };
  return [secondsLeft, restart] as const;
}

export function useResendCode(resend?: string | null, onExceeded?: () => void) {
  const [secondsLeft, restart] = useSecondsUntil(resend);
  const { mutateAsync, isPending } = useSendCodeMutation(gqlClient);
  const navigation = useAppNavigation();

  const leave = () => {
    onExceeded?.();
    // The caller hides this component now, yet the next screen has to come, unless the shopper has gone elsewhere.
    setTimeout(() => {
      if (navigation.isFocused()) resetTo(navigation, Routes.ONE_TIME_PASSWORD_EXCEEDED);
    }, LEAVING);
  };

  const sendCode = async () => {
    try {
      const answer = await mutateAsync({});
      restart(answer.CartOps?.phoneVerification?.sendCode?.resend);
    } catch (error) {
      if (getErrorCode(error, knowErrorCodes.PHONE_VERIFICATION_ATTEMPTS_EXCEEDED)) leave();
      else showError(error);
    }
  };

  return { secondsLeft, isSending: isPending, sendCode };
}
