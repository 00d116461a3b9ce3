import { gqlClient, useRemoveVoucherMutation, type VoucherDataFragment } from 'core-api';
import { inCartQueue, useBusyAction } from 'core-hooks';
import { Box, VoucherCard } from 'core-ui';

import { showVoucherError, tellOfVoucher } from './tellOfVoucher';

type Voucher = Pick<VoucherDataFragment, 'description' | 'priceMoney'> & { name: string; code: string };

/** Without a value or a code there is nothing to tell, and nothing to take off. */
const isShown = (voucher?: VoucherDataFragment | null): voucher is Voucher =>
  Boolean(voucher?.name && voucher.code) && voucher?.priceMoney?.amount != null && Boolean(voucher.priceMoney.currency);

function Voucher({ name, description, code, priceMoney }: Voucher) {
  const { mutateAsync } = useRemoveVoucherMutation(gqlClient, inCartQueue);
  const [remove, isLoading] = useBusyAction(async () => {
    try {
      const { CartOps } = await mutateAsync({ input: { code } });
      tellOfVoucher('screens.cart.voucherRemove', CartOps?.removeVoucher?.cart);
    } catch (error) {
      showVoucherError(error);
    }
  });
  return (
    <VoucherCard
      name={name}
      description={description}
      amount={priceMoney?.amount}
      currency={priceMoney?.currency}
      code={code}
      isLoading={isLoading}
      onPressRemoved={remove}
    />
  );
}

/** The vouchers that the cart carries. */
export function Vouchers({ vouchers }: { vouchers?: VoucherDataFragment[] | null }) {
  const shown = vouchers?.filter(isShown) ?? [];
  if (shown.length === 0) return null;
  return (
    <Box p="s16" gap="s8">
      {shown.map((voucher) => (
        <Voucher key={voucher.code} {...voucher} />
      ))}
    </Box>
  );
}
