import type { ThankYouQuery } from 'core-api';
import { Firebase } from 'core-services';

import { thanYouToPurchaseParams } from './orders';
import { thankYouItemsToPurchaseItemGTM, thankYouToPurchaseGTM } from './push';
import { thankYouToMobilePurchase } from './social';

/** The confirmation loads its order again whenever it is shown or the network comes back. Bought it was once. */
const reported = new Set<string>();

/** Tells all services of a purchase, once in a run of the app. Ends when they have heard of it. */
export async function reportPurchase(answer: ThankYouQuery) {
  const { order, transactionData } = answer.thankYou ?? {};
  if (!order?.id || reported.has(order.id)) return;
  reported.add(order.id);
  thankYouToMobilePurchase(answer);
  await Promise.all([
    thankYouToPurchaseGTM(answer),
    thankYouItemsToPurchaseItemGTM(
      order.totalPrice?.amount,
      transactionData?.productsPriceWithoutTax?.amount,
      order.items,
      order.id,
    ),
    Firebase.Analytics.logEvent('purchase', thanYouToPurchaseParams(answer)),
  ]);
}
