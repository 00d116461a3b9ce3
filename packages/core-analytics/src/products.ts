/*
 * Maps products to the parameters of view, listing and stock alert events. The first two wrap one
 * product into an items list through productToLogItem; the stock alert events use flat keys from a
 * shared helper. Missing answers are allowed throughout and leave null values.
 */
import type { ProductDetailQuery } from 'core-api';

import { productToLogItem } from './items';
import type { DetailAttributes, LoggedProduct } from './records';

/**
 * The list holds one item even when the answer is empty, and then that item's product fields are
 * null.
 */
export function productDetailToViewItemParams(answer: ProductDetailQuery | null | undefined) {
  const detail = answer?.products?.detail;
  return {
    currency: detail?.product?.price?.price?.currency ?? null,
    items: [productToLogItem(detail?.product, detail?.attributes?.color?.name ?? null)],
  };
}

/**
 * An unknown currency leaves the key out, where the detail event reports null. The colour is
 * passed as null because no attributes are at hand.
 */
export function productToViewItemListParams(listName: string, product: LoggedProduct | null | undefined) {
  const currency = product?.price?.price?.currency;
  return {
    ...(currency && { currency }),
    item_list_name: listName,
    items: [productToLogItem(product, null)],
  };
}

const toWatchedProduct = (product: LoggedProduct | null | undefined, attributes: DetailAttributes) => ({
  watchdog_product_brand: product?.manufacturer?.name ?? null,
  watchdog_product_color: attributes?.color?.name ?? null,
  watchdog_product_group_name: product?.name ?? null,
  watchdog_product_id: product?.id ?? null,
  watchdog_product_name: product?.fullName ?? null,
  watchdog_product_sku: product?.sku ?? null,
});

/** The size and its id are the caller's: the shopper picks them beside the product. */
export function productDetailQueryToWatchdogOpenParams(answer: ProductDetailQuery | null | undefined) {
  // The casts below widen null, so that a caller can put a text into these two fields.
  const detail = answer?.products?.detail;
  return {
    ...toWatchedProduct(detail?.product, detail?.attributes),
    watchdog_product_size: null as string | null,
    watchdog_product_variant_id: null as string | null,
  };
}

/** Whether an e-mail and a phone number were given. Analytics learns that somebody subscribed, not who. */
type WatchdogForm = { email: 'yes' | 'no'; phone: 'yes' | 'no'; variantId?: string | null; size?: string | null };

/**
 * The product fields match those of the open event, since both come from toWatchedProduct.
 */
export const productToWatchdogSubscribeParams = (
  product: LoggedProduct | null | undefined,
  attributes: DetailAttributes,
  { email, phone, variantId, size }: WatchdogForm,
) => ({
  ...toWatchedProduct(product, attributes),
  watchdog_email: email,
  watchdog_phone: phone,
  watchdog_product_size: size ?? null,
  watchdog_product_variant_id: variantId,
});
