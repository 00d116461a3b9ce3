import { createHash } from 'node:crypto';

import { products } from '../data/catalogue';
import { publicLists, sampleLists } from '../data/lists';
import type { Accounts } from './accounts';

export interface CustomerList {
  id: string;
  /** Opens the list for whoever has its address. */
  uuid: string;
  /** Null for a list that the shop's editors keep. */
  customerId: string | null;
  name: string;
  text: string;
  productIds: string[] | null;
  isPublic: boolean;
  isFull: boolean;
  hasUrl: boolean;
  votes: number;
  photo?: number;
}

/** Both brands' shops have the same lists, so these hold what both sell. */
const shared = products.filter(({ houses }) => houses.length > 1);
const productIds = (places: number[]) => places.flatMap((place) => shared[place % shared.length]?.id ?? []);

/** Stays the same at every start, so that a list's address goes on working. */
const uuidOf = (text: string) =>
  createHash('sha256')
    .update(text)
    .digest('hex')
    .replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*$/, '$1-$2-$3-$4-$5');

export function createLists({ customers }: Accounts, nextId: () => string): CustomerList[] {
  const own = [...customers.values()].flatMap(({ id: customerId, email }) =>
    (sampleLists[email] ?? []).map(
      (list): CustomerList => ({
        id: nextId(),
        uuid: uuidOf(`${email} ${list.name}`),
        customerId,
        name: list.name,
        text: '',
        productIds: list.products && productIds(list.products),
        isPublic: list.isPublic ?? false,
        isFull: list.isFull ?? false,
        hasUrl: !list.hasNoUrl,
        votes: 0,
      }),
    ),
  );
  const open = publicLists.map(
    ({ uuid, handle, text, votes, photo, products: places }): CustomerList => ({
      id: nextId(),
      uuid,
      customerId: null,
      name: `@${handle}`,
      text,
      productIds: productIds(places),
      isPublic: true,
      isFull: false,
      hasUrl: true,
      votes,
      photo,
    }),
  );
  return [...own, ...open];
}
