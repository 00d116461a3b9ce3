export * from './LastSeenProducts';
export * from './ListProducts';
export * from './ProductsSlider';
export * from './WishlistManager';
