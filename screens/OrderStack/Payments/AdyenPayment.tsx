import { useIsFocused } from '@react-navigation/native';
import { isAdyenPaymentSession } from 'core-api';
import { useBusyAction, useStackCart } from 'core-hooks';
import { AlertVariant, useAlertsStore } from 'core-stores';
import { useAdyenCart } from 'core-ui';
import { isObject, wait } from 'core-utils';
import { useEffect, useEffectEvent, useRef } from 'react';

import { GatewayLayout } from './GatewayLayout';
import { TitlePayment } from './TitlePayment';
import type { AdyenSession, GatewayProps } from './usePayments';

/** Until the sheet covers the button, which a second tap would open once more. */
const COMING_UP = 700;

/** The name of the first method that the provider's sheet offers. */
function readMethod(offer: unknown) {
  const methods = isObject(offer) && offer.paymentMethods;
  const first: unknown = Array.isArray(methods) ? methods[0] : undefined;
  return isObject(first) && typeof first.name === 'string' ? first.name : undefined;
}

const createLocale = ({ locale, countryIsoCode }: AdyenSession) => `${locale}-${countryIsoCode}`;

interface Props extends GatewayProps<AdyenSession> {
  /** The step has opened. A sheet that comes up while views still move ends some phones' app. */
  isAtRest: boolean;
}

/** Pays by card, or by what else the card provider's sheet offers. */
export function AdyenPayment({ order, payments, session, isAtRest }: Props) {
  const { orderId, secureKey } = order;
  const { goThankYou } = useStackCart();
  const setAlert = useAlertsStore.use.setAlert();
  const { dropIn } = useAdyenCart({
    onSuccess: () => goThankYou({ orderId, secureKey }),
    onError: (message, error) => void payments.fail(error, () => setAlert({ message, variant: AlertVariant.ERROR })),
  });

  const open = (offer: AdyenSession) =>
    dropIn({
      order,
      paymentMethods: offer.paymentMethods,
      paymentId: offer.paymentId,
      config: {
        amount: { currency: offer.currency ?? '', value: offer.amount ?? 0 },
        clientKey: offer.clientKey ?? '',
        countryCode: offer.countryIsoCode ?? undefined,
        environment: offer.environment ?? '',
        locale: createLocale(offer),
      },
    });

  const [pay, isOpening] = useBusyAction(async () => {
    const current = await payments.takeSession();
    if (!isAdyenPaymentSession(current)) return;
    open(current);
    await wait(COMING_UP);
  });

  const hasOpened = useRef(false);
  const openOnce = useEffectEvent(() => {
    if (hasOpened.current || payments.isFetching) return;
    hasOpened.current = true;
    open(session);
  });
  const canOpen = useIsFocused() && isAtRest;
  useEffect(() => {
    if (canOpen) openOnce();
  }, [canOpen]);

  return (
    <GatewayLayout
      title={
        <TitlePayment
          orderId={orderId}
          amount={session.amount}
          currency={session.currency}
          paymentMethod={readMethod(session.paymentMethods)}
        />
      }
      pay={pay}
      isBusy={payments.isFetching || isOpening}
    />
  );
}
