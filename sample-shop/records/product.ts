/*
 * Turns catalogue products into API records, either in full or as a card for listings. Both share
 * the helpers for price, badges, main category and pictures, so a change to one of these shows in
 * both. An unknown category id throws and so fails the whole record, whereas an unknown brand or
 * linked product just leaves its part empty.
 */
import type {
  BadgeDataFragment,
  CategoryDataFragment,
  ProductDataFragment,
  ProductImageDataFragment,
  ProductListItemDataFragment,
  ProductPriceDataFragment,
} from 'core-api';

import type { Context } from '../context';
import { findBrand, findCategory, findProduct, samples } from '../data/catalogue';
import { colours } from '../data/colours';
import { priceIn, priceInCrowns } from '../data/prices';
import { textIn } from '../data/text';
import type { Product } from '../data/types';
import { type Angle, anglesOf, brandPicture, coverWomanAngle, productPicture, WIDTHS } from '../pictures/addresses';
import { productLink, productPath, shopUrl } from './link';
import { money } from './money';

/**
 * The same angle in three widths. The origin goes in front because `productPicture` gives only the
 * path.
 */
export const pictures = ({ origin }: Context, { id }: Product, angle: Angle): ProductImageDataFragment => ({
  small: `${origin}${productPicture(id, angle, WIDTHS.small)}`,
  medium: `${origin}${productPicture(id, angle, WIDTHS.medium)}`,
  large: `${origin}${productPicture(id, angle, WIDTHS.large)}`,
});

/**
 * The first angle of the product's kind is its cover, with the front for a kind that has no
 * angles. Unlike `pictures`, it asks for no particular width.
 */
export const coverOf = (context: Context, product: Product) =>
  `${context.origin}${productPicture(product.id, anglesOf(product.kind)[0] ?? 'front')}`;

/**
 * Carries the English name whatever the shop's language, next to the translated one.
 */
function categoryRecord({ shop }: Context, id: string): CategoryDataFragment & { nameEnglish: string } {
  const category = findCategory(id);
  if (!category) throw new Error(`There is no category ${id}`);
  return {
    id,
    name: textIn(shop.language, category.name),
    nameEnglish: category.name.en,
    shortName: textIn(shop.language, category.shortName),
  };
}

const badgeRecords = ({ shop }: Context, { badges }: Product): BadgeDataFragment[] =>
  badges.map(({ id, text, colour }) => ({ id, value: textIn(shop.language, text), icon: null, color: colour }));

/**
 * The voucher's price is left out here if the voucher requires a login, while `voucherRecord`
 * still gives it together with the `loginRequired` flag.
 */
function priceRecord({ shop }: Context, product: Product): ProductPriceDataFragment {
  const price = priceIn(shop, product);
  const crowns = priceInCrowns(product);
  // Amounts in crowns come from `priceInCrowns` and are passed on as they are, without the
  // rounding that `money` does.
  const inCrowns = (amount: number) => ({ amount, currency: crowns.currency });
  return {
    price: money(price.price, shop),
    retailPrice: money(price.retailPrice, shop),
    priceCzk: inCrowns(crowns.price),
    unitPrice: money(price.price, shop),
    unitPriceWithoutTax: money(price.priceWithoutTax, shop),
    unitTax: money(price.tax, shop),
    doubleDiscountPrice:
      price.voucherPrice === null || product.voucher?.loginRequired ? null : money(price.voucherPrice, shop),
    sale: {
      percentage: price.salePercent,
      discountWithoutTax: money(price.discountWithoutTax, shop),
      discountWithoutTaxCzk: inCrowns(crowns.discountWithoutTax),
    },
  };
}

function voucherRecord({ shop }: Context, product: Product): ProductDataFragment['publicVoucher'] {
  const { price, voucherPrice, currency } = priceIn(shop, product);
  // Both are needed: the voucher for its code and terms, and the price that `priceIn` worked out
  // with it.
  if (!product.voucher || voucherPrice === null) return null;
  const { code, percent, mobileAppOnly, loginRequired } = product.voucher;
  // The margin is what the customer saves. With a price of 1000, a voucher price of 800 and a tax
  // of 0.21, it is 200, and the price without tax is 800 / 1.21, about 661.16 before rounding.
  return {
    id: code.toLowerCase(),
    code,
    discountPercent: percent,
    margin: money(price - voucherPrice, shop).amount,
    resultPrice: voucherPrice,
    resultPriceWithoutVat: money(voucherPrice / (1 + shop.tax), shop).amount,
    currencyCode: currency,
    mobileAppOnly,
    loginRequired,
  };
}

/**
 * Gives a list of one product at most, since a product names a single linked one.
 */
function linkedRecords(context: Context, product: Product): ProductDataFragment['linkedProducts'] {
  const linked = product.linkedProductId ? findProduct(product.linkedProductId) : undefined;
  const { shop, house } = context;
  // Without a linked product the chain gives undefined, so this one test covers both a missing
  // product and one that the house doesn't carry.
  if (!linked?.houses.includes(house)) return [];
  // Looked up even if the title won't use it, so the first category in the linked product's
  // hierarchy has to exist.
  const department = categoryRecord(context, linked.hierarchy[0] ?? '').name ?? '';
  // For the same gender the title is the name without its quoted ending: "Runner ‘Silver’" becomes
  // "Runner". For another gender it is the department.
  const title = linked.gender === product.gender ? linked.name.replace(/ ‘.*/, '') : department;
  const link = productLink(context, linked, title);
  // Somebody forgot the number behind the last stroke.
  if (link.deeplink && product.id === samples.withEndlessLink) link.deeplink.link = 'product/detail/';
  // The difference is seen from the product on screen: a linked one for 1200 next to 1000 gives
  // 200, and a cheaper one gives a negative amount.
  const [price, own] = [priceIn(shop, linked).price, priceIn(shop, product).price];
  return [
    {
      title,
      description: linked.fullName,
      action: link,
      price: money(price, shop),
      priceDifference: money(price - own, shop),
    },
  ];
}

const mainCategory = (context: Context, { hierarchy, categoryIds }: Product) => {
  // The last category of the hierarchy counts, then the last of the other categories. A product
  // with neither has null.
  const id = hierarchy.at(-1) ?? categoryIds.at(-1);
  return id ? categoryRecord(context, id) : null;
};

/** A product in full, as showcases, the product screen and orders carry it. */
export function productRecord(context: Context, product: Product): ProductDataFragment {
  // The cover takes up to two angles here, but one on a card. A video is listed in two sizes, the
  // large one first, with the product's cover as the poster of both.
  const { origin } = context;
  const brand = findBrand(product.brandId);
  const angles = anglesOf(product.kind);
  return {
    id: product.id,
    sku: product.sku,
    name: product.name,
    fullName: product.fullName,
    mobileAppOnly: product.isMobileAppOnly,
    mainCategory: mainCategory(context, product),
    hierarchy: product.hierarchy.map((id) => categoryRecord(context, id)),
    categories: product.categoryIds.map((id) => categoryRecord(context, id)),
    price: priceRecord(context, product),
    manufacturer: brand && {
      id: brand.id,
      name: brand.name,
      logo: `${origin}${brandPicture(brand.id)}`,
      url: shopUrl(context, `brand/${brand.slug}`),
    },
    productBadges: badgeRecords(context, product),
    publicVoucher: voucherRecord(context, product),
    images: {
      cover: angles.slice(0, 2).map((angle) => pictures(context, product, angle)),
      all: angles.map((angle) => pictures(context, product, angle)),
      coverWoman: product.hasCoverWoman ? [pictures(context, product, coverWomanAngle(product))] : [],
    },
    video: (product.hasVideo ? ['large', 'small'] : []).map((size) => ({
      poster: coverOf(context, product),
      size,
      src: `${origin}/video/product/${product.id}-${size}.mp4`,
    })),
    linkedProducts: linkedRecords(context, product),
  };
}

/** A product as a card of a listing, a suggestion or a customer's list. */
export function listItemRecord(context: Context, product: Product): ProductListItemDataFragment {
  // The colour is named in the shop's language and again in English. The link is a plain web
  // address, without the deeplink that `productLink` adds.
  const { language } = context.shop;
  const colour = colours[product.colourway.colour];
  return {
    id: product.id,
    name: product.name,
    fullName: product.fullName,
    badges: badgeRecords(context, product),
    color: { name: textIn(language, colour), nameEn: colour.en },
    link: shopUrl(context, productPath(product)),
    mainCategory: mainCategory(context, product),
    productPrice: priceRecord(context, product),
    images: {
      cover: [pictures(context, product, anglesOf(product.kind)[0] ?? 'front')],
      coverWoman: product.hasCoverWoman ? [pictures(context, product, coverWomanAngle(product))] : [],
    },
  };
}
