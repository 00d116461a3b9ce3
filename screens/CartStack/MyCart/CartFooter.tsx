import {
  type GiftDataFragment,
  getErrorMessages,
  gqlClient,
  useAddVoucherMutation,
  type VoucherDataFragment,
} from 'core-api';
import { inCartQueue, useBusyAction } from 'core-hooks';
import { AdditionalServices, Box, DeliveryAndPaymentInfo, Divider, Gift, type GiftHandle, Gifts } from 'core-ui';
import { type ComponentProps, useRef } from 'react';

import { showVoucherError, tellOfVoucher } from './tellOfVoucher';
import { Vouchers } from './Vouchers';

interface Props
  extends Pick<
    ComponentProps<typeof DeliveryAndPaymentInfo>,
    'selectedCarrier' | 'selectedPayment' | 'selectedPickupPoint' | 'selectedCountry'
  > {
  isEmpty: boolean;
  gifts?: GiftDataFragment[] | null;
  vouchers?: VoucherDataFragment[] | null;
}

function Code() {
  const form = useRef<GiftHandle>(null);
  const { mutateAsync } = useAddVoucherMutation(gqlClient, inCartQueue);
  const [add, isLoading] = useBusyAction(async (code: string) => {
    try {
      const cart = (await mutateAsync({ input: { code } })).CartOps?.addVoucher?.cart;
      tellOfVoucher('screens.cart.voucherAdd', cart);
      if (cart) form.current?.resetForm();
    } catch (error) {
      // Unless the shop says so, nothing is wrong with the code.
      if (getErrorMessages(error).length > 0) form.current?.refuse();
      showVoucherError(error);
    }
  });
  return <Gift ref={form} onSubmit={add} isLoading={isLoading} />;
}

/** Everything that follows the lines. */
export function CartFooter({ isEmpty, gifts, vouchers, ...selections }: Props) {
  if (isEmpty) return null;
  return (
    <Box bg="surface.light">
      <Gifts gifts={gifts} />
      <AdditionalServices />
      <DeliveryAndPaymentInfo {...selections} />
      <Code />
      <Divider />
      <Vouchers vouchers={vouchers} />
    </Box>
  );
}
