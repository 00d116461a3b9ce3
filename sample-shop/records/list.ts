/*
 * Turns customers' lists into API records: one list, all lists of the signed-in customer, or one
 * page of a list's products. Lists hold product ids alone, and the catalogue is asked for each
 * product as a record is built.
 */
import type { CustomerListDataFragment, ProductListingDataFragment } from 'core-api';

import type { Context } from '../context';
import { findProduct } from '../data/catalogue';
import { personPicture } from '../pictures/addresses';
import type { CustomerList } from '../world/lists';
import { shopUrl } from './link';
import { coverOf, listItemRecord } from './product';

export function listRecord(context: Context, list: CustomerList): CustomerListDataFragment {
  const first = findProduct(list.productIds?.[0] ?? '');
  // The cover, from the first product, goes to public lists only, and an own photo wins over it.
  const cover = list.isPublic && first ? coverOf(context, first) : null;
  return {
    id: list.id,
    uuid: list.uuid,
    name: list.name,
    text: list.text,
    productIds: list.productIds,
    isPublic: list.isPublic,
    votes: list.votes,
    didViewerVote: false,
    picture: list.photo ? `${context.origin}${personPicture(list.photo)}` : cover,
    url: list.hasUrl ? shopUrl(context, `list/${list.uuid}`) : null,
  };
}

/**
 * Without a signed-in customer the result is empty, and lists that belong to nobody are left out.
 */
export const listRecords = (context: Context) =>
  context.world.lists
    .filter(({ customerId }) => customerId !== null && customerId === context.customer?.id)
    .map((list) => listRecord(context, list));

const PAGE = 10;

export function listedProducts(context: Context, { name, productIds }: CustomerList, page: number) {
  const ids = productIds ?? [];
  // Pages count from 1: with 25 ids, page 2 takes positions 10 to 19 and names page 3, which names
  // none.
  const end = page * PAGE;
  const record: ProductListingDataFragment = {
    title: name,
    total: ids.length,
    items: ids.slice(end - PAGE, end).flatMap((id) => {
      // An id without a product gives no card, though the total counts it.
      const product = findProduct(id);
      return product ? [listItemRecord(context, product)] : [];
    }),
    nextPage: end < ids.length ? page + 1 : null,
    filters: [],
    sorting: [],
    sublinks: [],
  };
  return record;
}
