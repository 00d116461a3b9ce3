import type { OrderListItemDataFragment, OrdersListingQuery } from 'core-api';
import { dayjs, deduplicateArrayOfObject, Logger } from 'core-utils';

import { isOrderFinished } from '../useOrderPickup';

export const SectionType = {
  /** Above the finished orders of one month. */
  SectionTitle: 'section-title',
  SectionItem: 'section-item',
  /** Above the active orders. */
  SectionTitleLast: 'section-title-last',
  SectionItemLast: 'section-item-last',
  Skeleton: 'skeleton',
} as const;

export type OrderRow =
  | { type: typeof SectionType.SectionTitle; title: string }
  | { type: typeof SectionType.SectionTitleLast; title: '' }
  | { type: typeof SectionType.SectionItem | typeof SectionType.SectionItemLast; order: OrderListItemDataFragment }
  | { type: typeof SectionType.Skeleton; title: string };

const getMonth = ({ createdAt }: OrderListItemDataFragment) => dayjs(createdAt).format('YYYY-MM');

function hasState({ state }: OrderListItemDataFragment) {
  if (!state?.type) Logger.sentry.captureMessage('Order state type is missing in the response');
  return Boolean(state?.type);
}

/** The active orders first, then the finished ones by the month in which they were placed. */
export function createOrderRows(pages: readonly OrdersListingQuery[]): OrderRow[] {
  // An order placed between two pages moves the last one of the first page to the second, too.
  const items = deduplicateArrayOfObject(pages.flatMap((page) => page.orders?.listing?.items ?? []));
  const orders = items.filter(hasState);
  const active = orders.filter(({ state }) => !isOrderFinished(state?.type));
  const finished = orders.filter(({ state }) => isOrderFinished(state?.type));
  const months = [...new Set(finished.map(getMonth))];
  return [
    ...(active.length > 0 ? [{ type: SectionType.SectionTitleLast, title: '' } as const] : []),
    ...active.map((order) => ({ type: SectionType.SectionItemLast, order })),
    ...months.flatMap((title) => [
      { type: SectionType.SectionTitle, title },
      ...finished
        .filter((order) => getMonth(order) === title)
        .map((order) => ({ type: SectionType.SectionItem, order })),
    ]),
  ];
}
