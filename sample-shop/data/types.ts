import type { Colourway } from './colours';
import type { Kind } from './kinds';
import type { MaterialId } from './materials';
import type { SizeType } from './sizes';
import type { Text } from './text';

/** Whom a product is made for. A unisex product stands in the men's and in the women's department. */
export type Gender = 'MEN' | 'WOMEN' | 'KIDS' | 'UNISEX';

/** The two shops that share this catalogue. */
export type House = 'trovana' | 'lumisse';

export interface Variant {
  id: string;
  ean: string;
  /** Shared by all products of one size type, so that a saved size finds its variants. */
  sizeId: string;
  /** The same size in each system of its size type, such as EU 42 and UK 7.5. */
  sizes: { name: string; value: string }[];
  /** Pieces that can be ordered online, and those with the pieces in the stores. */
  online: number;
  total: number;
  /** Sent from a supplier, a few days later. */
  isDelayed: boolean;
}

export interface PublicVoucher {
  code: string;
  percent: number;
  loginRequired: boolean;
  mobileAppOnly: boolean;
}

export interface Badge {
  id: string;
  text: Text;
  colour: string;
}

export interface Review {
  id: string;
  name: string;
  /** ISO day. */
  date: string;
  rating: number;
  /** What the shopper wrote it in; `text` holds its translations too. */
  language: string;
  text: Text | null;
}

export interface Bundle {
  id: string;
  shortName: Text;
  longName: Text;
  description: Text;
}

export interface Product {
  id: string;
  sku: string;
  brandId: string;
  kind: Kind;
  /** All colours of one model share it. */
  lineId: string;
  /** "Halden Low 'Glacier'" */
  name: string;
  /** The name behind the brand's. */
  fullName: string;
  colourway: Colourway;
  gender: Gender;
  houses: House[];
  materialId: MaterialId;
  description: Text;
  sizeType: SizeType;
  variants: Variant[];
  /** Before any sale, in euros. `priceIn` gives the price in a country shop. */
  euros: number;
  salePercent: number;
  voucher: PublicVoucher | null;
  badges: Badge[];
  reviews: Review[];
  bundles: Bundle[];
  /** From the top of the tree down to the main category. */
  hierarchy: string[];
  /** Every category, collection and department that lists it. */
  categoryIds: string[];
  /** The same model in other colours. */
  colourIds: string[];
  /** Offered beside the sizes, such as the children's version. */
  linkedProductId: string | null;
  /** ISO day. */
  releasedAt: string;
  /** 0 to 1, the best seller being 1. */
  popularity: number;
  hasVideo: boolean;
  hasCoverWoman: boolean;
  isCustomizable: boolean;
  isMobileAppOnly: boolean;
  isVoucher: boolean;
}
