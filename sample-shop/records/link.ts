import type { DeeplinkRedirectDataFragment, LinkDataFragment } from 'core-api';

import type { Context } from '../context';
import type { Product } from '../data/types';
import { addressOf, type Target } from '../links';

export const shopUrl = ({ origin, shop }: Context, path = '') => `${origin}/${shop.code}/${path}`;

interface Page {
  /** Of the page, below the country shop's address. */
  path: string;
  title: string;
  /** A path of the app's link table, which the app completes with the tab that it opens in. */
  deeplink?: string;
  image?: string | null;
}

export const link = (context: Context, { path, title, deeplink, image = null }: Page): LinkDataFragment => ({
  url: shopUrl(context, path),
  slug: path.replace(/^.*\/|\?.*$/g, ''),
  title,
  deeplink: deeplink === undefined ? null : { link: deeplink, filters: null, orderBy: null, orderWay: null },
  image,
});

export const productPath = (product: Product) => `product/${product.id}`;

export const productLink = (context: Context, product: Product, title = product.fullName, image?: string) =>
  link(context, { path: productPath(product), title, deeplink: `product/detail/${product.id}`, image });

/** A link as editors set it: to a screen with its filters and order, or to a page of the website alone. */
export function targetLink(context: Context, target: Target, title: string, image?: string) {
  const { path, deeplink } = addressOf(target);
  return { ...link(context, { path, title, image }), deeplink } satisfies LinkDataFragment;
}

export function targetAction(
  context: Context,
  target: Target,
): { url: string; deeplink: DeeplinkRedirectDataFragment | null } {
  const { path, deeplink } = addressOf(target);
  return { url: shopUrl(context, path), deeplink };
}
