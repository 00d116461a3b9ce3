export { LastSeenProducts } from './LastSeenProducts';
export {
  DEFAULT_PRODUCT_LISTING_INFO,
  getProductListingInfo,
  ListProducts,
  ListProductsCardType,
  ListProductsLayouts,
  type ListProductsRow,
  type ProductListingInfo,
  transformListingPages,
} from './ListProducts';
export {
  createProductSliderGenderItem,
  createProductSliderItem,
  type ProductSliderItem,
  ProductsSlider,
} from './ProductsSlider';
export { WishlistManager, WishlistManagerButton, type WishlistManagerMode } from './WishlistManager';
