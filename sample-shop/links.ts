import type { DeeplinkRedirectDataFragment } from 'core-api';

import { brands, findBrand } from './data/catalogue';
import { findShop } from './data/shops';

/**
 * The website's pages that the app has a screen for: the page's address below the country shop, and the screen's path.
 * Both brands and all country shops have the same ones.
 */
const PAGES = {
  home: ['', 'home'],
  category: ['category/:id', 'category/:id'],
  brand: ['brand/:id', 'brand/:id'],
  brands: ['brands', 'brands'],
  search: ['search/:id', 'home/search/result/:id/HomeSearch'],
  product: ['product/:id', 'product/detail/:id'],
  outfits: ['outfits', 'outfit/listing'],
  outfit: ['outfit/:id', 'outfit/detail/:id'],
  releases: ['releases', 'releases'],
  release: ['release/:id', 'release/detail/:id'],
  trending: ['trending/:id', 'trending/:id'],
  inspiration: ['inspiration', 'home/inspiration'],
  list: ['list/:id', 'home/inspiration/detail/:id'],
  giftGuide: ['gift-guide/:id', 'home/gift-guide/:id'],
  gifts: ['gifts', 'gifts'],
  scratchCard: ['scratch-card', 'christmas/scratch-card'],
  club: ['club', 'club'],
  cart: ['cart', 'cart'],
  newPassword: ['auth/forgot-password/new-password/:id', 'auth/forgot-password/new-password/:id'],
} as const;

type Page = keyof typeof PAGES;

/** A filter of a listing. A value may be followed by its name and its type: "42~EU~footwear", "100~max_price". */
export interface TargetFilter {
  name: string;
  values: string[];
}

/** Where a link leads. A `page` is one of the website's own, which the app shows in its web view. */
export type Target =
  | { to: 'category' | 'brand'; id: string; filters?: TargetFilter[]; order?: `${string}-${'asc' | 'desc'}` }
  | { to: Exclude<Page, 'category' | 'brand'>; id?: string }
  | { to: 'page'; path: string };

const readValue = (text: string) => {
  const [value = '', name = null, type = null] = text.split('~');
  return { value, name, type };
};

function redirect(link: string, filters?: TargetFilter[], order?: string): DeeplinkRedirectDataFragment {
  const [orderBy = null, orderWay = null] = order?.split('-') ?? [];
  return {
    link,
    filters: filters?.map(({ name, values }) => ({ name, values: values.map(readValue) })) ?? null,
    orderBy,
    orderWay,
  };
}

/** The page's address below the country shop, and the app's screen for it. */
export function addressOf(target: Target): { path: string; deeplink: DeeplinkRedirectDataFragment | null } {
  if (target.to === 'page') return { path: `page/${target.path}`, deeplink: null };
  const { id = '' } = target;
  const [address, pattern] = PAGES[target.to];
  const page = address.replace(':id', target.to === 'brand' ? (findBrand(id)?.slug ?? id) : id);
  const screen = pattern.replace(':id', id);
  if (target.to !== 'category' && target.to !== 'brand') return { path: page, deeplink: redirect(screen) };
  const { filters = [], order } = target;
  const query = new URLSearchParams(filters.map(({ name, values }) => [name, values.join(',')]));
  if (order) query.set('order', order);
  return { path: query.size > 0 ? `${page}?${query}` : page, deeplink: redirect(screen, filters, order) };
}

const patterns = Object.entries(PAGES).map(([page, [address, screen]]) => ({
  page,
  address: new RegExp(`^${address.replace(':id', '(.+)')}$`),
  screen,
}));

const NOWHERE: DeeplinkRedirectDataFragment = { link: null, filters: null, orderBy: null, orderWay: null };

/** What affiliates and newsletters hang onto an address is no filter. */
const FILTERS = ['category', 'color', 'features', 'gender', 'manufacturer', 'material', 'price', 'size'];

/** The app's screen for an address of the website; without a `link` when the app has none. Throws for what is no address. */
export function screenOf(address: string): DeeplinkRedirectDataFragment {
  const url = new URL(address);
  const segments = decodeURIComponent(url.pathname).split('/').filter(Boolean);
  if (findShop(segments[0] ?? '')) segments.shift();
  const path = segments.join('/');
  const known = patterns.find((candidate) => candidate.address.test(path));
  if (!known) return NOWHERE;
  let id = path.match(known.address)?.[1] ?? '';
  if (known.page === 'brand') {
    const brand = findBrand(id) ?? brands.find(({ slug }) => slug === id);
    if (!brand) return NOWHERE;
    id = brand.id;
  }
  const screen = known.screen.replace(':id', id);
  if (known.page !== 'category' && known.page !== 'brand') return redirect(screen);
  const filters = [...url.searchParams]
    .filter(([name, values]) => FILTERS.includes(name) && values)
    .map(([name, values]) => ({ name, values: values.split(',') }));
  return redirect(screen, filters, url.searchParams.get('order') ?? undefined);
}
