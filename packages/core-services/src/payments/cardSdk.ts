import {
  AdyenDropIn,
  type AdyenError,
  type Configuration,
  ErrorCode,
  Event,
  type PaymentAction,
  type PaymentMethodsResponse,
  type SubmitModel,
} from '@adyen/react-native';
import { type EmitterSubscription, NativeEventEmitter, NativeModules } from 'react-native';

import { CARD_CANCELED } from './cardCanceled';
import type { CardEvents, CardSdk } from './cardSdk.types';

type Open = (paymentMethods: PaymentMethodsResponse, configuration: Configuration) => void;
/** The module opens its sheet itself, though its types leave that to the package's components. */
const dropIn = AdyenDropIn as typeof AdyenDropIn & { open: Open };

/** The provider's module talks to everybody who listens; only the one who has opened the sheet may. */
let subscriptions: EmitterSubscription[] = [];

function stopListening() {
  for (const subscription of subscriptions) subscription.remove();
  subscriptions = [];
}

function listen(events: CardEvents, returnUrl: string) {
  stopListening();
  const module = new NativeEventEmitter(NativeModules.AdyenDropIn);
  subscriptions = [
    module.addListener(Event.onSubmit, ({ paymentData }: SubmitModel) =>
      events.onSubmit({ paymentData: { ...paymentData, returnUrl: paymentData.returnUrl ?? returnUrl } }),
    ),
    module.addListener(Event.onAdditionalDetails, events.onAdditionalDetails),
    module.addListener(Event.onComplete, events.onComplete),
    module.addListener(Event.onError, ({ message, errorCode }: AdyenError) =>
      events.onError({
        message,
        description: message,
        errorCode: errorCode === ErrorCode.canceled ? CARD_CANCELED : errorCode,
      }),
    ),
  ];
}

export const cardSdk: CardSdk = {
  open: (paymentMethods, configuration, events) => {
    listen(events, configuration.returnUrl);
    // The server and the provider word the environment apart, and the module reads both.
    dropIn.open(paymentMethods as PaymentMethodsResponse, configuration as Configuration);
  },
  hide: (isPaid, message) => {
    stopListening();
    dropIn.hide(isPaid, { message });
  },
  handle: (action) => dropIn.handle(action as PaymentAction),
};
