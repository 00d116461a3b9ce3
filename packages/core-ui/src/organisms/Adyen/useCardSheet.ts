import { getFieldErrors, isAdyenError, isGraphQLErrorResponse } from 'core-api';
import { useTranslation, useUnmount } from 'core-hooks';
import { CARD_CANCELED, type CardConfiguration, cardSdk } from 'core-services';
import { Logger, safeStringify } from 'core-utils';
import { useRef } from 'react';

export interface CardCallbacks {
  /** Gets each text that the shopper has to read, and what has gone wrong. */
  onError?: (message: string, error: unknown) => void;
  onSuccess?: (result: string) => void;
}

interface Payment {
  /** Sends what was entered. Gives the further step that is asked for, or nothing once the card is accepted. */
  submit: (data: string) => Promise<unknown>;
  /** Sends what came of the further step. There may be another one. */
  confirm: (data: string) => Promise<unknown>;
}

function toText(value: unknown) {
  const text = safeStringify(value);
  if (!text) throw new Error('Input is not set');
  return text;
}

/**
 * Opens the provider's card sheet. What the shopper does there goes to the given payment, and the sheet closes with its
 * end, at the latest with the screen that opened it.
 */
export function useCardSheet({ onError, onSuccess }: CardCallbacks) {
  const { t } = useTranslation();
  const isOpen = useRef(false);

  const hide = (isPaid: boolean, message: string) => {
    isOpen.current = false;
    cardSdk.hide(isPaid, message);
  };

  const succeed = () => {
    hide(true, 'Authorised');
    onSuccess?.('Authorised');
  };

  const fail = (error: unknown) => {
    hide(false, 'Error');
    if (isAdyenError(error)) {
      if (error.errorCode === CARD_CANCELED) return;
      Logger.sentry.captureMessage(error.message, { extra: { error } });
      onError?.(error.message, error);
      return;
    }
    Logger.sentry.captureException(error);
    const texts = isGraphQLErrorResponse(error) ? getFieldErrors(error).map(({ message }) => message) : [];
    for (const text of texts.length > 0 ? texts : [t('general.paymentError')]) onError?.(text, error);
  };

  useUnmount(() => {
    if (isOpen.current) hide(false, 'Error');
  });

  const follow = async (send: Payment['submit'], data: unknown) => {
    try {
      const step = await send(toText(data));
      if (step) cardSdk.handle(step);
      else succeed();
    } catch (error) {
      fail(error);
    }
  };

  return (paymentMethods: unknown, configuration: CardConfiguration, { submit, confirm }: Payment) => {
    isOpen.current = true;
    cardSdk.open(paymentMethods, configuration, {
      onSubmit: ({ paymentData }) => follow(submit, paymentData),
      onAdditionalDetails: (details) => follow(confirm, details),
      onComplete: () => hide(true, 'Completed'),
      onError: fail,
    });
  };
}
