import { type UserState, useUserStore } from './userStore';

/** What belongs to one customer, and perhaps to one shop. A guest's records have no owner until somebody signs in. */
export interface Owned {
  customerId?: string | null;
  shopId?: string | null;
}

export type Owner = Required<Owned>;

export type Entries<TRecord> = [key: string, record: TRecord][];

const getOwner = ({ customerId, id }: UserState): Owner => ({ customerId, shopId: id ?? null });

/** Whom a record belongs to that is made now. */
export const getCurrentOwner = () => getOwner(useUserStore.getState());

/** Several people may use one phone: calls `show` at once and whenever another customer, a guest or a shop takes over. */
export function followOwner(show: (owner: Owner) => void) {
  show(getCurrentOwner());
  useUserStore.subscribe((state, previous) => {
    if (state.customerId !== previous.customerId || state.id !== previous.id) show(getOwner(state));
  });
}

/** Tells the records that the owner may see from those of others, which stay on the phone for when they come back. */
export function divideByOwner<TRecord extends Owned>(entries: Entries<TRecord>, owner: Owned) {
  const parts = Object.keys(owner) as (keyof Owned)[];
  const isOwn = (record: Owned) => parts.every((part) => !record[part] || record[part] === owner[part]);
  const own = entries.filter(([, record]) => isOwn(record));
  // What was begun before signing in comes first, so that the customer's own record for the same thing wins.
  const sorted = [
    ...own.filter(([, { customerId }]) => !customerId),
    ...own.filter(([, { customerId }]) => customerId),
  ];
  return {
    own: new Map(sorted.map(([key, record]) => [key, { ...record, ...owner }])),
    others: entries.filter(([, record]) => !isOwn(record)),
  };
}

/** What is left once a customer has deleted their account. */
export const withoutOwner = <TRecord extends Owned>(entries: Iterable<[string, TRecord]>, customerId: string) =>
  [...entries].filter(([, record]) => record.customerId !== customerId);
