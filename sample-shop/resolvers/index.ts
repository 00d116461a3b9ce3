import type { Context } from '../context';
import { account } from './account';
import { campaigns } from './campaigns';
import { cart } from './cart';
import { checkout } from './checkout';
import { club } from './club';
import { forms } from './forms';
import { gifts } from './gifts';
import { home } from './home';
import { listings } from './listings';
import { lists } from './lists';
import { menu } from './menu';
import { orders } from './orders';
import { outfits } from './outfits';
import { payments } from './payments';
import { products } from './products';
import { releases } from './releases';
import { reviews } from './reviews';
import { scratchCard } from './scratchCard';
import { shops } from './shops';
import { showcases } from './showcases';
import { stockAlert } from './stockAlert';
import { trending } from './trending';

/** Resolvers by type and field, the form that every file of this folder exports. */
export type Resolvers = Record<string, Record<string, (source: never, input: never, context: Context) => unknown>>;

/** One file a subject; several of them may fill the same type, such as `Query`. */
const subjects: Resolvers[] = [
  account,
  campaigns,
  cart,
  checkout,
  club,
  forms,
  gifts,
  home,
  listings,
  lists,
  menu,
  orders,
  outfits,
  payments,
  products,
  releases,
  reviews,
  scratchCard,
  shops,
  showcases,
  stockAlert,
  trending,
];

export const resolvers = subjects.reduce<Resolvers>((all, subject) => {
  for (const [type, fields] of Object.entries(subject)) all[type] = { ...all[type], ...fields };
  return all;
}, {});
