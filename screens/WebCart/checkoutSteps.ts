import { screeViewParams, trackCartStep } from 'core-analytics';
import { Routes } from 'core-routes';
import { Firebase } from 'core-services';

/** What analytics calls the steps of the website's checkout, by the number in their address. */
const STEPS: Record<number, string | undefined> = {
  2: Routes.SHIPPING_AND_PAYMENT,
  3: Routes.DELIVERY_DATA,
  4: Routes.ORDER_SUMMARY,
};

/** The number of the step in an address such as "https://shop/cs/order/3?lat=50". */
export function extractOrderPosition(address: string) {
  const pieces = address.split('/order/');
  const number = pieces.length === 2 ? Number.parseInt(pieces[1] ?? '', 10) : Number.NaN;
  return Number.isNaN(number) ? undefined : number;
}

/** Tells analytics of a new step. A page reports the same address several times. */
export async function logAnalyticsEvents(address: string, previous: string | undefined) {
  const position = extractOrderPosition(address);
  const step = position && STEPS[position];
  if (!step || address === previous) return;
  await Promise.all([
    trackCartStep(position),
    Firebase.Analytics.logEvent('screen_view', screeViewParams({ screenKey: step, screenName: step })),
  ]);
}
