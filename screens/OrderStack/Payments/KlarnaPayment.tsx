import { Config } from 'core-config';
import { type PayLaterHandle, PayLaterView } from 'core-services';
import { useRef, useState } from 'react';

import { GatewayLayout } from './GatewayLayout';
import { TitlePayment } from './TitlePayment';
import { useComplete } from './useComplete';
import type { GatewayProps, KlarnaSession } from './usePayments';

const RETURN_URL = `${Config.SCHEME}://`;

/** Pays later, by an agreement with the lender. */
export function KlarnaPayment({ params, payments, session }: GatewayProps<KlarnaSession>) {
  const lender = useRef<PayLaterHandle>(null);
  const [isAgreeing, setIsAgreeing] = useState(false);
  const [complete, isCompleting] = useComplete({ params, payments });

  const pay = async () => {
    // A new session brings a new offer, which the shopper sees before agreeing to it.
    if (payments.error) return void payments.refetch();
    setIsAgreeing(true);
    lender.current?.authorize();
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
          onError={() => {
            setIsAgreeing(false);
            void payments.refetch();
          }}
        />
      }
      title={<TitlePayment orderId={params.orderId} paymentMethod="Klarna" />}
      pay={pay}
      isBusy={payments.isFetching || isAgreeing || isCompleting}
    />
  );
}
