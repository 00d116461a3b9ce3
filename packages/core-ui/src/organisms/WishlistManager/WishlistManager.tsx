import { FirstWishlist } from './FirstWishlist';
import { WishlistManagerButton } from './WishlistManagerButton';
import { WishlistSheet } from './WishlistSheet';

export type { WishlistManagerMode } from './WishlistSheet';

/** The sheet behind every heart, and the heart of product cards, which opens one of its own. */
export const WishlistManager = Object.assign(WishlistSheet, { Button: WishlistManagerButton, First: FirstWishlist });
