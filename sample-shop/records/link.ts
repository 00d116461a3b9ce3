import type { LinkDataFragment } from 'core-api';

import type { Context } from '../context';
import type { Product } from '../data/types';

export const shopUrl = ({ origin, shop }: Context, path = '') => `${origin}/${shop.code}/${path}`;

interface Target {
  /** Of the page, below the country shop's address. */
  path: string;
  title: string;
  /** A path of the app's link table, which the app completes with the tab that it opens in. */
  deeplink?: string;
  image?: string | null;
}

export const link = (context: Context, { path, title, deeplink, image = null }: Target): LinkDataFragment => ({
  url: shopUrl(context, path),
  slug: path.split('/').at(-1) ?? path,
  title,
  deeplink: deeplink === undefined ? null : { link: deeplink, filters: null, orderBy: null, orderWay: null },
  image,
});

export const productPath = (product: Product) => `product/${product.id}`;

export const productLink = (context: Context, product: Product, title = product.fullName, image?: string) =>
  link(context, { path: productPath(product), title, deeplink: `product/detail/${product.id}`, image });
