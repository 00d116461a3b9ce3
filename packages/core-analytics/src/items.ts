/*
 * Builds the item objects that analytics events carry in their items list. A shared base maps the
 * product and fills each gap with null, so the shape stays the same even without a product. Two
 * wrappers then add quantity and availability, one for a product on view and one for a cart line.
 */
import { Stock_Type } from 'core-api';

import type { LoggedLine, LoggedProduct, StockInfo } from './records';

/**
 * This is a substring match, and a missing stock type gives 'no'.
 */
const toAvailabilityOnline = (stockInfo: StockInfo) =>
  stockInfo?.type?.includes(Stock_Type.StockInternal) ? 'yes' : 'no';

/**
 * No badge list gives null, while a list without usable values gives an empty list.
 */
const mapProductBadges = (badges: LoggedProduct['productBadges']) =>
  badges?.map(({ value }) => value).filter((value) => typeof value === 'string') ?? null;

function toItem(product: LoggedProduct | null | undefined, variant: string | null) {
  // Levels count from 0, so a product with two levels gets null from level 2 on.
  const category = (level: number) => product?.hierarchy?.[level]?.nameEnglish ?? null;
  const price = product?.price;
  return {
    item_id: product?.id ?? null,
    item_name: product?.fullName ?? null,
    item_group_name: product?.name ?? null,
    item_brand: product?.manufacturer?.name ?? null,
    item_category: category(0),
    item_category2: category(1),
    item_category3: category(2),
    item_category4: category(3),
    item_category5: category(4),
    item_variant: variant,
    item_sku: product?.sku ?? null,
    item_labels: mapProductBadges(product?.productBadges),
    item_discount_rate: price?.sale?.discountRate ?? null,
    price: price?.unitPriceWithoutTax?.amount ?? null,
    currency: price?.price?.currency ?? null,
    double_discount: Boolean(price?.doubleDiscountPrice),
    in_app_only: product?.mobileAppOnly ?? null,
    double_discount_rate: null,
    item_size_availability: null,
    item_size_availability_score: null,
    warehouse_stock: null,
  };
}

/**
 * Stock is read from the product here, and the quantity is fixed at 1.
 */
export const productToLogItem = (product: LoggedProduct | null | undefined, variant: string | null) => ({
  ...toItem(product, variant),
  quantity: 1,
  availability_online: toAvailabilityOnline(product?.stockInfo),
});

/**
 * Stock is read from the line, not from its product. An empty or missing size spreads nothing, so
 * the key is absent.
 */
export const cartProductToLogItem = (line: LoggedLine, variant: string | null) => ({
  ...toItem(line.product, variant),
  quantity: line.quantity ?? 0,
  availability_online: toAvailabilityOnline(line.stockInfo),
  ...(line.variant?.size && { size: line.variant.size }),
});

/** A line with its own colour as the variant. */
export const lineToItem = (line: LoggedLine) => cartProductToLogItem(line, line.variant?.color ?? null);
