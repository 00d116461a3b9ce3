import { useParams } from 'core-hooks';
import { Box, Center, InfoPanelError } from 'core-ui';

import { AdyenPayment } from './AdyenPayment';
import { ErrorInfo } from './ErrorInfo';
import { TitlePaymentSkeleton } from './TitlePayment';
import { type PaymentParams, usePayments } from './usePayments';

function Payment(params: PaymentParams) {
  const payments = usePayments(params);
  const { session, error, refetch } = payments;
  switch (session?.__typename) {
    case 'AdyenPaymentSession':
      return <AdyenPayment params={params} payments={payments} session={session} />;
    default:
      return error ? <ErrorInfo error={error} retry={refetch} /> : <TitlePaymentSkeleton />;
  }
}

/** Where an order is paid that exists already. */
export function Payments() {
  const params = useParams('CartOrderPayments');
  return (
    <Box flex={1} bg="background">
      {typeof params.deeplink === 'string' ? (
        <Payment {...params} />
      ) : (
        <Center flex={1}>
          <InfoPanelError type="error" />
        </Center>
      )}
    </Box>
  );
}
