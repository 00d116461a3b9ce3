/*
 * Sends shop events to the push service: product and category views, searches, cart steps and
 * changes, and purchases. Each function gathers its values without caring about gaps, and all of
 * them go through track, which drops the missing ones before sending. Keys start with string_,
 * float_ or int_. The result of track is returned, so callers can wait for the sending.
 */
import type { ProductDetailQuery, ThankYouQuery } from 'core-api';
import { Brevo, type CartUpdateAction } from 'core-services';

import type { LoggedCart, LoggedLine, LoggedProduct } from './records';
import { joinVouchers } from './vouchers';

/** The push service takes no empty values: what the shop's server left out is not sent. */
function track(event: string, parameters: Record<string, unknown>) {
  // Only null and undefined are dropped. A 0 or an empty text stays, so a discount of 0 is still
  // sent.
  const present = Object.entries(parameters).filter(([, value]) => value !== null && value !== undefined);
  return Brevo.trackEvent(event, Object.fromEntries(present));
}

/**
 * Callers choose what a line without a quantity counts for: 1 in a cart update, 0 in a purchase.
 * With quantities 2 and missing that makes 3 or 2. Without lines the result is undefined and the
 * key is not sent.
 */
const countPieces = (lines: LoggedLine[] | null | undefined, withoutQuantity: number) =>
  lines?.reduce((sum, { quantity }) => sum + (quantity ?? withoutQuantity), 0);

/**
 * Only the first level of the hierarchy is reported, under its shop name and not the English one.
 * An empty hierarchy leaves both category keys out.
 */
const toProduct = (product: LoggedProduct | null | undefined) => ({
  string_category_id: product?.hierarchy?.[0]?.id,
  string_category_name: product?.hierarchy?.[0]?.name,
  string_currency: product?.price?.unitPriceWithoutTax?.currency,
  string_item_id: product?.id,
  string_item_name: product?.name,
});

export function productDetailQueryToViewItem(answer: ProductDetailQuery | null | undefined) {
  // The annotation swaps the query's own type for LoggedProduct, in which all fields are optional.
  const product: LoggedProduct | null | undefined = answer?.products?.detail?.product;
  return track('view_item', {
    ...toProduct(product),
    float_item_price: product?.price?.unitPriceWithoutTax?.amount,
    float_item_price_czk: product?.price?.priceCzk?.amount,
    float_sale_percents: product?.price?.sale?.percentage,
    float_sale_value_czk: product?.price?.sale?.discountWithoutTaxCzk?.amount,
    string_brand: product?.manufacturer?.name,
    string_item_sku: product?.sku,
  });
}

type Titled = { title?: string | null } | null;
/**
 * The mapped type yields a single key, brand or category, so each of the functions below accepts
 * only listings of its own kind.
 */
type ListingPages<Kind extends 'brand' | 'category'> = {
  pages: Array<{ products?: { listings?: { [kind in Kind]?: Titled } | null } | null }>;
};

/**
 * Takes the id first and returns a function that waits for the listing. The title is read from the
 * first page alone, so later pages may be empty; without a first page the event goes out with just
 * the id.
 */
export const productsBrandToViewCategory = (brandId: string) => (listing: ListingPages<'brand'>) =>
  track('view_category', {
    string_category_id: brandId,
    string_category_name: listing.pages[0]?.products?.listings?.brand?.title,
  });

export const productsListingToViewCategory = (categoryId: string) => (listing: ListingPages<'category'>) =>
  track('view_category', {
    string_category_id: categoryId,
    string_category_name: listing.pages[0]?.products?.listings?.category?.title,
  });

/**
 * Nothing is sent until the inner function is called. It ignores whatever the search returned, as
 * the query is all that is reported.
 */
export const searchResultToSearchResult = (query: string) => () => track('search_result', { string_query: query });

export const trackCartStep = (step: number) => track('cart', { float_step: step });

/**
 * Quantity is the number of pieces given for this line, whereas the total covers the cart. A given
 * total wins even when it is 0; the lines are counted only if it is null or undefined.
 */
export const cartProductToCartUpdate = (
  quantity: number,
  line: LoggedLine | null | undefined,
  cart: LoggedCart | null | undefined,
  action: CartUpdateAction,
  totalQuantity?: number | null,
) =>
  track('cart_update', {
    ...toProduct(line?.product),
    float_item_price: line?.product?.price?.unitPriceWithoutTax?.amount,
    float_total_price: cart?.totalPrice?.amount,
    int_item_quantity: quantity,
    int_total_quantity: totalQuantity ?? countPieces(cart?.items, 1),
    string_action: action,
    string_item_sku: line?.product?.sku,
    string_size: line?.variant?.size,
  });

/**
 * float_items counts the lines and int_items_count the pieces, so one line of three pairs gives 1
 * and 3. Without a voucher list the coupon keys are not sent.
 */
export function thankYouToPurchaseGTM(answer: ThankYouQuery | null | undefined) {
  const order = answer?.thankYou?.order;
  const figures = answer?.thankYou?.transactionData;
  return track('purchase_GTM', {
    float_discount: figures?.discountTax?.amount,
    float_discount_without_tax: figures?.discountWithoutTax?.amount,
    float_items: order?.items?.length,
    float_shipping_price: figures?.shippingPrice?.amount,
    float_shipping_price_without_tax: figures?.shippingPriceWithoutTax?.amount,
    float_tax: figures?.productsTax?.amount,
    float_total_price: order?.totalPrice?.amount,
    float_total_price_czk: order?.totalPriceCzk?.amount,
    float_total_price_without_tax: figures?.productsPriceWithoutTax?.amount,
    // The receiver's reports read the shipping price under this name too.
    float_total_price_without_tax_shipping: figures?.shippingPriceWithoutTax?.amount,
    int_items_count: countPieces(order?.items, 0),
    string_carrier: order?.carrier?.name,
    string_currency: figures?.productsPriceWithoutTax?.currency,
    string_payment_method: order?.payment?.type,
    string_purchase_id: order?.id,
    string_shipping_address_city: order?.deliveryAddress?.city,
    string_shipping_address_country: order?.deliveryAddress?.country?.name,
    string_coupon_code: order?.vouchers && joinVouchers(order.vouchers, 'code'),
    string_coupon_name: order?.vouchers && joinVouchers(order.vouchers, 'name'),
  });
}

/**
 * Sends one event for each line, all at once. Both totals are those of the whole order and repeat
 * on each line, so adding them up over lines would count the order several times. Without lines it
 * resolves to an empty list.
 */
export const thankYouItemsToPurchaseItemGTM = (
  totalPrice: number | null | undefined,
  totalPriceWithoutTax: number | null | undefined,
  lines: LoggedLine[] | null | undefined,
  purchaseId: string | null | undefined,
) =>
  Promise.all(
    (lines ?? []).map(({ product, quantity, variant }) =>
      track('purchase_item_GTM', {
        ...toProduct(product),
        float_item_unit_price: product?.price?.unitPrice?.amount,
        float_item_unit_price_without_tax: product?.price?.unitPriceWithoutTax?.amount,
        float_total_price: totalPrice,
        float_total_price_without_tax: totalPriceWithoutTax,
        int_quantity: quantity,
        string_item_brand: product?.manufacturer?.name,
        string_item_size: variant?.size,
        string_purchase_id: purchaseId,
      }),
    ),
  );
