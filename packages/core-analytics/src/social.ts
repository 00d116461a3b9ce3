import type { CustomerListInput, ProductDetailQuery, SuggestQuery, ThankYouQuery } from 'core-api';
import { Facebook } from 'core-services';

import type { LoggedLine, LoggedProduct } from './records';

const MAX_SEARCH_RESULTS = 10;

const join = (texts: Array<string | null | undefined> | null | undefined) => texts?.filter(Boolean).join(',') ?? '';

const toGroup = (product: LoggedProduct | null | undefined, eventId: string | null | undefined) => ({
  content_category: product?.categories?.[0]?.name ?? '',
  content_ids: product?.id ?? '',
  content_name: product?.name ?? '',
  content_type: 'product_group',
  currency: product?.price?.unitPriceWithoutTax?.currency ?? '',
  eventID: eventId ?? '',
  value: product?.price?.unitPriceWithoutTax?.amount ?? 0,
});

export function thankYouToMobilePurchase(answer: ThankYouQuery | null | undefined) {
  const lines = answer?.thankYou?.order?.items;
  const price = answer?.thankYou?.transactionData?.productsPriceWithoutTax;
  Facebook.logEvent('fb_mobile_purchase', {
    content_category: join(lines?.map(({ product }) => product?.categories?.[0]?.name)),
    content_ids: join(lines?.map(({ product, variant }) => `${product?.id ?? ''}_${variant?.size ?? ''}`)),
    content_name: join(lines?.map(({ product }) => product?.name)),
    content_type: 'product',
    currency: price?.currency ?? '',
    eventID: answer?.thankYou?.fbEventId ?? '',
    value: price?.amount ?? 0,
  });
}

export const cartProductToMobileAddToCart = (eventId: string | null | undefined, line: LoggedLine | null | undefined) =>
  Facebook.logEvent('fb_mobile_add_to_cart', toGroup(line?.product, eventId));

export const customerListInputToMobileAddToWishlist = (input: Pick<CustomerListInput, 'productId'>) =>
  Facebook.logEvent('fb_mobile_add_to_wishlist', {
    content_ids: input.productId ?? '',
    content_type: 'product_group',
  });

type Checkout = { ids?: string[] | null; names?: string[] | null; currency?: string | null; amount?: number | null };

export const initiatedCheckoutToMobileInitiatedCheckout = ({ ids, names, currency, amount }: Checkout) =>
  Facebook.logEvent('fb_mobile_initiated_checkout', {
    content_ids: join(ids),
    content_name: join(names),
    content_type: 'product_group',
    currency: currency ?? '',
    value: amount ?? 0,
  });

export function productDetailToMobileContentView(answer: ProductDetailQuery | null | undefined) {
  const detail = answer?.products?.detail;
  Facebook.logEvent('fb_mobile_content_view', toGroup(detail?.product, detail?.fbEventId));
}

export const suggestedProductToMobileSearch = (query: string) => (answer: SuggestQuery | null | undefined) => {
  const products = answer?.products?.listings?.suggest?.products?.slice(0, MAX_SEARCH_RESULTS);
  Facebook.logEvent('fb_mobile_search', {
    content_ids: join(products?.map(({ id }) => id)),
    content_type: 'product_group',
    search_string: query,
  });
};
