/*
 * Keeps the shoppers' product lists, which live together in `context.world.lists`. Changes to an
 * existing list go through `ownList`, which finds it by id for its signed-in owner, while `detail`
 * finds it by uuid for whoever has the address. Public lists can be browsed in order of votes.
 * Changes are made directly on the stored list, and the answer is then built from the new state.
 */
import { randomUUID } from 'node:crypto';
import type { CustomerListDetailInput, CustomerListInput, CustomerListListingInput } from 'core-api';

import type { Context } from '../context';
import { findProduct } from '../data/catalogue';
import { text } from '../data/text';
import { refuse } from '../errors';
import { listedProducts, listRecord, listRecords } from '../records/list';
import type { CustomerList } from '../world/lists';
import { signedIn } from './account';
import type { Resolvers } from './index';

const NO_LIST = text(
  'This list no longer exists',
  'Tento seznam už neexistuje',
  'Diese Liste gibt es nicht mehr',
  'Tento zoznam už neexistuje',
);
const FULL = text('This list is full', 'Tento seznam je plný', 'Diese Liste ist voll', 'Tento zoznam je plný');
const NO_NAME = text(
  'Give your list a name',
  'Seznam potřebuje název',
  'Gib deiner Liste einen Namen',
  'Zoznam potrebuje názov',
);

/**
 * A list of somebody else gets the same refusal as one that does not exist, so the answer does not
 * give away that the id is taken.
 */
function ownList(context: Context, id: string) {
  const { id: customerId } = signedIn(context);
  const list = context.world.lists.find((candidate) => candidate.id === id && candidate.customerId === customerId);
  if (!list) throw refuse(context.say(NO_LIST));
  return list;
}

/**
 * A name of nothing but spaces counts as missing, and the refusal names the field so that the form
 * can mark it. Longer names are cut to 60 characters without a message.
 */
function readName({ say }: Context, { name }: CustomerListDetailInput) {
  if (!name.trim()) throw refuse(say(NO_NAME), 'INVALID_INPUT', [{ name: 'name', message: say(NO_NAME) }]);
  return name.trim().slice(0, 60);
}

/**
 * Most votes first. The filter returns a new array, so the sort does not disturb the order in
 * `world.lists`.
 */
const publicLists = ({ world }: Context) =>
  world.lists.filter(({ isPublic }) => isPublic).sort((one, other) => other.votes - one.votes);

const TAGS = [
  { id: 'street', name: 'Street' },
  { id: 'run', name: 'Run' },
  { id: 'outdoor', name: 'Outdoor' },
];

const PAGE = 10;

function listing(context: Context, page: number) {
  const lists = publicLists(context);
  // Pages count from 1. For page 2 the end is 20 and the items are those at index 10 to 19; with
  // 25 lists the next page is 3, and page 3 then has five items and no next page. A page past the
  // end is empty.
  const end = page * PAGE;
  return {
    items: lists.slice(end - PAGE, end).map((list) => listRecord(context, list)),
    total: lists.length,
    totalLists: lists.length,
    nextPage: end < lists.length ? page + 1 : null,
    tags: TAGS.map((tag) => ({ ...tag, selected: false })),
    types: [{ id: 'public', name: 'public', selected: true }],
    sorting: [{ name: 'votes', orderBy: 'votes', orderWay: 'desc', selected: true }],
  };
}

export const lists: Resolvers = {
  Query: { customerLists: () => ({}) },
  Mutation: { CustomerListOps: () => ({}) },
  CustomerLists: {
    // A missing page, zero or a negative number is read as page 1; a lower number would make
    // `slice` count from the end.
    listing: (_, { input }: { input: CustomerListListingInput }, context) =>
      listing(context, Math.max(1, input.page ?? 1)),
    tags: () => TAGS.map((tag) => ({ ...tag, selected: false })),
    // The nickname shown is the name of the list, and somebody with several public lists may
    // appear more than once.
    topUsers: (_, __, context) =>
      publicLists(context)
        .slice(0, 5)
        .map(({ id, name, votes }) => ({ id, nickname: name, votes })),
    // A list's address is its key: whoever got it from the owner may look.
    detail: (_, { uuid, page }: { uuid: string; page?: number | null }, context) => {
      const list = context.world.lists.find((candidate) => candidate.uuid === uuid);
      if (!list) throw refuse(context.say(NO_LIST));
      return {
        customerList: listRecord(context, list),
        products: listedProducts(context, list, Math.max(1, page ?? 1)),
      };
    },
  },
  CustomerListOps: {
    addProduct: (_, { input }: { input: CustomerListInput }, context) => {
      const list = ownList(context, input.id);
      if (list.isFull) throw refuse(context.say(FULL));
      // The set keeps the first place of a product, so adding it twice changes nothing. A product
      // that is not in the catalogue is passed over without an error, and the answer shows the
      // lists as they were.
      if (findProduct(input.productId)) list.productIds = [...new Set([...(list.productIds ?? []), input.productId])];
      return { customerLists: listRecords(context) };
    },
    removeProduct: (_, { input }: { input: CustomerListInput }, context) => {
      const list = ownList(context, input.id);
      // A list whose `productIds` is null stays that way, and removing a product that is not in it
      // does no harm.
      list.productIds = list.productIds?.filter((id) => id !== input.productId) ?? null;
      return { customerLists: listRecords(context) };
    },
    create: (_, { input, productId }: { input: CustomerListDetailInput; productId?: string | null }, context) => {
      // The name is checked while the object is being built, so a refusal comes before the push
      // and leaves no list behind. An unknown `productId` gives an empty list and does not stop
      // the creation.
      const list: CustomerList = {
        id: context.world.nextId(),
        uuid: randomUUID(),
        customerId: signedIn(context).id,
        name: readName(context, input),
        text: input.text ?? '',
        productIds: productId && findProduct(productId) ? [productId] : [],
        isPublic: input.isPublic ?? false,
        isFull: false,
        hasUrl: true,
        votes: 0,
      };
      context.world.lists.push(list);
      return { customerList: listRecord(context, list) };
    },
    update: (_, { id, input }: { id: string; input: CustomerListDetailInput }, context) => {
      const list = ownList(context, id);
      // Comes first because it may refuse, and then neither text nor visibility has changed.
      list.name = readName(context, input);
      // A missing or null value keeps the old one, whereas an empty text does replace it.
      list.text = input.text ?? list.text;
      list.isPublic = input.isPublic ?? list.isPublic;
      return { customerList: listRecord(context, list) };
    },
    delete: (_, { id }: { id: string }, context) => {
      const list = ownList(context, id);
      // Compares the object itself, which `ownList` has taken from this very array. The array is
      // replaced and not changed in place, so it has to be read from `world` afresh afterwards.
      context.world.lists = context.world.lists.filter((candidate) => candidate !== list);
      return { customerLists: listRecords(context) };
    },
  },
};
