/*
 * Puts products into the order the shopper asked for and lists the orders on offer, with one
 * marked as selected. An order gives a product a number, and one shared step sorts by it, upward
 * or downward. Both parts of the result come from the same table, so a new entry there is offered
 * and understood at once.
 */
import type { ProductSortingItemDataFragment } from 'core-api';

import type { Context } from '../context';
import { priceIn } from '../data/prices';
import { type Text, text } from '../data/text';
import type { Product } from '../data/types';

interface Order {
  orderBy: string;
  orderWay: 'asc' | 'desc';
  name: Text;
  rank: (context: Context, product: Product) => number;
}

/**
 * The first entry is marked when the wish fits none. Price rising stands before price falling, so
 * a wish for "price" without a way gets the rising one.
 */
const orders: Order[] = [
  {
    orderBy: 'popularity',
    orderWay: 'desc',
    name: text('Recommended', 'Doporučené', 'Empfohlen', 'Odporúčané'),
    rank: (_, { popularity }) => popularity,
  },
  {
    orderBy: 'date',
    orderWay: 'desc',
    name: text('Newest', 'Nejnovější', 'Neuste zuerst', 'Najnovšie'),
    rank: (_, { releasedAt }) => Date.parse(releasedAt),
  },
  {
    orderBy: 'price',
    orderWay: 'asc',
    name: text('Price: low to high', 'Od nejlevnějšího', 'Preis aufsteigend', 'Od najlacnejšieho'),
    rank: ({ shop }, product) => priceIn(shop, product).price,
  },
  {
    orderBy: 'price',
    orderWay: 'desc',
    name: text('Price: high to low', 'Od nejdražšího', 'Preis absteigend', 'Od najdrahšieho'),
    rank: ({ shop }, product) => priceIn(shop, product).price,
  },
  {
    orderBy: 'sale',
    orderWay: 'desc',
    name: text('Biggest discount', 'Největší sleva', 'Höchster Rabatt', 'Najväčšia zľava'),
    rank: (_, { salePercent }) => salePercent,
  },
];

interface Wanted {
  orderBy?: string | null;
  orderWay?: string | null;
}

/** Without an order that the shop knows, products stay as they come. */
export function sortProducts(context: Context, products: Product[], wanted: Wanted) {
  const order = orders.find(
    ({ orderBy, orderWay }) => orderBy === wanted.orderBy && orderWay === (wanted.orderWay ?? orderWay).toLowerCase(),
  );
  const sorting = orders.map(
    (option): ProductSortingItemDataFragment => ({
      name: context.say(option.name),
      orderBy: option.orderBy,
      orderWay: option.orderWay,
      selected: option === (order ?? orders[0]),
    }),
  );
  if (!order) return { products, sorting };
  // -1 turns the comparison round: ranks 50 and 80 give 30, so 80 comes first. Equal ranks keep
  // the order they came in.
  const sign = order.orderWay === 'asc' ? 1 : -1;
  // Ranks are worked out once per product, not per comparison, and sorting this new array leaves
  // the caller's list as it was.
  const ranked = products.map((product) => ({ product, rank: order.rank(context, product) }));
  return {
    products: ranked.sort((one, other) => sign * (one.rank - other.rank)).map(({ product }) => product),
    sorting,
  };
}
