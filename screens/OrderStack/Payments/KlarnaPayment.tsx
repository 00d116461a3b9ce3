import { showErrorText } from 'core-api';
import { Config } from 'core-config';
import { type PayLaterHandle, PayLaterView } from 'core-services';
import { useRef, useState } from 'react';

import { GatewayLayout } from './GatewayLayout';
import { TitlePayment } from './TitlePayment';
import { useComplete } from './useComplete';
import type { GatewayProps, KlarnaSession } from './usePayments';

const RETURN_URL = `${Config.SCHEME}://`;

/** Pays later, by an agreement with the lender. */
export function KlarnaPayment({ order, payments, session }: GatewayProps<KlarnaSession>) {
  const lender = useRef<PayLaterHandle>(null);
  const hasStartedOver = useRef(false);
  const hasFailed = useRef(false);
  const [isAgreeing, setIsAgreeing] = useState(false);
  const [complete, isCompleting] = useComplete({ order, payments });

  const pay = async () => {
    // A new session brings a new offer, which the shopper sees before agreeing to it.
    if (payments.error || hasFailed.current) {
      hasFailed.current = false;
      return void payments.refetch();
    }
    setIsAgreeing(true);
    lender.current?.authorize();
  };

  /** A new session may help. A lender that refuses that one, too, would be asked for ever: the next is the button's. */
  const startOver = () => {
    setIsAgreeing(false);
    hasFailed.current = hasStartedOver.current;
    hasStartedOver.current = true;
    if (hasFailed.current) showErrorText('general.paymentError');
    else void payments.refetch();
  };

  const end = (isApproved: boolean, token: string | null) => {
    setIsAgreeing(false);
    if (isApproved) void complete(session, token);
  };

  return (
    <GatewayLayout
      view={
        <PayLaterView
          ref={lender}
          clientToken={session.clientToken ?? ''}
          returnUrl={RETURN_URL}
          onAuthorized={(isApproved, token, mustFinalize) => {
            if (isApproved && mustFinalize) lender.current?.finalize();
            else end(isApproved, token);
          }}
          onFinalized={end}
          onError={startOver}
        />
      }
      title={<TitlePayment orderId={order.orderId} paymentMethod="Klarna" />}
      pay={pay}
      isBusy={payments.isFetching || isAgreeing || isCompleting}
    />
  );
}
