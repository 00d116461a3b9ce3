import { type VoucherDataFragment, VoucherType } from 'core-api';

/** One text for the vouchers of an order: the voucher's, a bar and the coupon's, or the only one there is. */
export function joinVouchers(vouchers: VoucherDataFragment[], field: 'code' | 'name') {
  const voucher = vouchers.find(({ type }) => type === VoucherType.Voucher);
  const coupon = vouchers.find(({ type }) => type === VoucherType.Coupon);
  if (voucher && coupon) return `${voucher[field] ?? ''}|${coupon[field] ?? ''}`;
  return coupon?.[field] || voucher?.[field] || null;
}
