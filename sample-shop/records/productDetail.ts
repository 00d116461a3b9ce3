/*
 * Builds the data of the product screen: the full product record and, around it, the colour
 * variations, banners, delivery options, properties and brands. Texts are kept in several
 * languages and put into the one to show by `say` as a record is built. The banners are constants
 * that all requests share, so `bannerRecord` makes new objects from them and leaves them as they
 * are. The size guide is a record of its own, and the detail record tells by the same
 * `sizeGuideOf` whether there is one.
 */
import { randomUUID } from 'node:crypto';
import type {
  CustomizationDataFragment,
  ProductDetailCampaignDataFragment,
  ProductDetailDataFragment,
  SizeGuideDataFragment,
} from 'core-api';

import type { Context } from '../context';
import { findBrand, findProduct, samples } from '../data/catalogue';
import { colours } from '../data/colours';
import { carriers } from '../data/delivery';
import { propertiesOf } from '../data/properties';
import { shops } from '../data/shops';
import { sizeGuideOf } from '../data/sizeGuides';
import { type Text, text } from '../data/text';
import type { Product } from '../data/types';
import { addressOf, type Target } from '../links';
import { brandsFor, outfitsFor } from '../shelves';
import { daysFromNow } from '../time';
import { fromEuros } from './customer';
import { productPath, shopUrl, targetAction } from './link';
import { coverOf, productRecord } from './product';

/** Printed on jerseys; the cart refuses what doesn't match. */
const customization = ({ say }: Context): CustomizationDataFragment => ({
  fields: [
    {
      id: 'number',
      type: 'NUMBER',
      name: say(text('Number', 'Číslo', 'Nummer', 'Číslo')),
      required: true,
      validation: '^\\d{1,2}$',
    },
    {
      id: 'name',
      type: 'TEXT',
      name: say(text('Name', 'Jméno', 'Name', 'Meno')),
      required: true,
      validation: "^[A-Za-zÀ-ž .'-]{1,12}$",
    },
  ],
  options: {
    placeholder: say(text('Player', 'Hráč', 'Spieler', 'Hráč')),
    items: [
      { name: 'DVORNIK', number: '1' },
      { name: 'PANELAK', number: '7' },
      { name: 'VYTAHOVA', number: '9' },
      { name: 'BALKON', number: '10' },
      { name: 'SUTEREN', number: '22' },
    ],
  },
});

/**
 * The optional parts don't depend on each other: a banner can have labels, a button or neither,
 * and the record has null for what is absent.
 */
interface Banner {
  id: string;
  type: string;
  /**
   * The name of an SVG file without its ending: "coin" leads to /img/icon/coin.svg.
   */
  icon: string;
  title: Text;
  subtitle?: Text;
  /** Of a banner that unfolds. */
  labels?: [more: Text, less: Text];
  /** Of a banner that leads somewhere. */
  button?: [label: Text, target: Target];
}

/**
 * Goes with every product except vouchers. Its two labels are what makes it unfold, to show the
 * long subtitle.
 */
const returns: Banner = {
  id: 'returns',
  type: 'INFO',
  icon: 'return',
  title: text(
    'Free returns for 30 days',
    '30 dní na vrácení zdarma',
    '30 Tage kostenlose Rückgabe',
    '30 dní na vrátenie zadarmo',
  ),
  subtitle: text(
    'Try it on at home. If it is not the one, put the enclosed label on the box and leave it at any pickup point.',
    'Zkuste si to doma. Když to nebude ono, nalepte na krabici přiložený štítek a nechte ji na kterémkoli výdejním místě.',
    'Probier es zu Hause an. Passt es nicht, kleb das beigelegte Etikett auf den Karton und gib ihn an einem Abholpunkt ab.',
    'Vyskúšajte si to doma. Keď to nebude ono, nalepte na krabicu priložený štítok a nechajte ju na ktoromkoľvek výdajnom mieste.',
  ),
  labels: [
    text('Show more', 'Zobrazit více', 'Mehr anzeigen', 'Zobraziť viac'),
    text('Show less', 'Zobrazit méně', 'Weniger anzeigen', 'Zobraziť menej'),
  ],
};

/**
 * Shown with footwear. The percentage is written out in each language and isn't taken from
 * `CASHBACK_PERCENT`, so a change there has to be repeated in these texts.
 */
const cashback: Banner = {
  id: 'cashback',
  type: 'CTA',
  icon: 'coin',
  title: text('Members get 5% back', 'Členům vracíme 5 %', 'Mitglieder bekommen 5 % zurück', 'Členom vraciame 5 %'),
  button: [text('Join the club', 'Přidat se do klubu', 'Dem Club beitreten', 'Pridať sa do klubu'), { to: 'club' }],
};

/** One of each kind, for the product that shows them all. The app doesn't know the quiz. */
const everyBanner: Banner[] = [
  returns,
  { id: 'packed', type: 'INFO', icon: 'return', title: text('Packed without plastic') },
  { id: 'quiz', type: 'QUIZ', icon: 'coin', title: text('Which shoe are you?') },
  {
    id: 'silver',
    type: 'CTA',
    icon: 'coin',
    title: text('Silver goes with everything'),
    button: [
      text('Show silver shoes'),
      { to: 'category', id: '6100', filters: [{ name: 'color', values: ['silver'] }], order: 'price-asc' },
    ],
  },
  {
    id: 'shipping',
    type: 'CTA',
    icon: 'return',
    title: text('Ordered before three, sent today'),
    button: [text('How we ship'), { to: 'page', path: 'shipping' }],
  },
];

/**
 * The order of the tests matters: a voucher has no banners even if it is the sample product, and
 * the sample gets the full set whatever its size type.
 */
function bannersOf({ id, sizeType, isVoucher }: Product) {
  if (isVoucher) return [];
  if (id === samples.withEveryBanner) return everyBanner;
  return sizeType === 'footwear' ? [returns, cashback] : [returns];
}

/**
 * The button object is there for every banner, even one without labels or a target, and then holds
 * only null.
 */
function bannerRecord(context: Context, banner: Banner): ProductDetailCampaignDataFragment {
  const { say, origin } = context;
  // An absent tuple becomes an empty array, so its parts come out undefined and each turns into
  // null below. The same goes for the button.
  const [more, less] = banner.labels ?? [];
  const [label, target] = banner.button ?? [];
  return {
    id: banner.id,
    type: banner.type,
    text: {
      title: say(banner.title),
      subtitle: banner.subtitle ? say(banner.subtitle) : null,
      uptitle: null,
      color: null,
      visible: true,
    },
    button: {
      label: label ? say(label) : null,
      type: null,
      action: target ? targetAction(context, target) : null,
      labelShowMore: more ? say(more) : null,
      labelShowLess: less ? say(less) : null,
    },
    icons: { mobile: `${origin}/img/icon/${banner.icon}.svg` },
  };
}

/** Whether an outfit is built around the product; if not, the app asks for what goes with it. */
const hasOutfit = ({ house }: Context, { id }: Product) =>
  outfitsFor(house).some(({ pieces }) => pieces[0]?.productId === id);

/**
 * An unknown brand gives null for the brand's texts. The parts that depend on the house are the
 * colour variations, the top brands and the outfit.
 */
export function productDetailRecord(context: Context, product: Product): ProductDetailDataFragment {
  const { say, origin, house } = context;
  const brand = findBrand(product.brandId);
  const colour = colours[product.colourway.colour];
  // The hreflang addresses are put together by hand, since `shopUrl` knows only the context's shop
  // and here each shop needs its own. Delivery shows the first two carriers, with the date counted
  // from today and the price converted from euros. The id of a property's item ends in its
  // position, such as "material-0", so it changes when items are reordered. The event id is new on
  // each call, so two records of the same product differ in it.
  return {
    product: productRecord(context, product),
    brand: brand ? { description: say(brand.description), perex: say(brand.perex) } : null,
    description: say(product.description),
    url: shopUrl(context, productPath(product)),
    hreflang: shops.map(({ code }) => ({ locale: code, url: `${origin}/${code}/${productPath(product)}` })),
    attributes: { color: { id: product.colourway.colour, title: say(colour), name: colour.en } },
    colorVariations: product.colourIds.flatMap((id) => {
      // Leaves out colours that the catalogue lacks or the house doesn't carry. The product itself
      // isn't filtered out if its own id is among them.
      const other = findProduct(id);
      return other?.houses.includes(house)
        ? {
            productId: id,
            name: other.colourway.name,
            image: coverOf(context, other),
            url: shopUrl(context, productPath(other)),
          }
        : [];
    }),
    bundles: product.bundles.map(({ id, shortName, longName, description }) => ({
      id,
      shortName: say(shortName),
      longName: say(longName),
      description: say(description),
    })),
    campaignList: bannersOf(product).map((banner) => bannerRecord(context, banner)),
    customization: product.isCustomizable ? customization(context) : null,
    delivery: {
      isCarrier: true,
      link: shopUrl(context, 'page/shipping'),
      options: carriers.slice(0, 2).map(({ name, days, euros }) => ({
        name: say(name),
        deliveryDate: daysFromNow(days),
        minimalPrice: fromEuros(context, euros).amount,
      })),
    },
    properties: propertiesOf(product).map(({ name, properties }) => ({
      name,
      properties: properties.map(({ id, label, items }) => ({
        id,
        label: say(label),
        items: items.map(({ value, description }, index) => ({
          id: `${id}-${index}`,
          value: say(value),
          description: description ? say(description) : null,
        })),
      })),
    })),
    topBrands: brandsFor(house)
      .slice(0, 5)
      .map(({ id, name }) => ({ name, url: shopUrl(context, addressOf({ to: 'brand', id }).path) })),
    hasOutfit: hasOutfit(context, product),
    hasSizetable: sizeGuideOf(product) !== null,
    sizetableUrl: null,
    isVoucher: product.isVoucher,
    discountVoucherAllowed: !product.isVoucher,
    fbEventId: randomUUID(),
  };
}

/**
 * Null for a product without a size guide, in which case the detail record has `hasSizetable`
 * false.
 */
export function sizeGuideRecord({ say }: Context, product: Product): SizeGuideDataFragment | null {
  const guide = sizeGuideOf(product);
  if (!guide) return null;
  // Translates one titled text; the information and the notes have the same shape and share it.
  const titled = (entry: { title: typeof guide.title; text: typeof guide.title }) => ({
    title: say(entry.title),
    text: say(entry.text),
  });
  // Each cell carries the title of its column, matched by position: the row 38, 5 under the
  // columns EU and UK gives EU 38 and UK 5. The values in a row therefore have to keep the order
  // of the columns. A cell without a column gets the title of the guide.
  return {
    title: say(guide.title),
    image: guide.image,
    type: product.sizeType,
    information: guide.information.map(titled),
    notes: guide.notes.map(titled),
    sizeTable: guide.rows.map((row) => ({
      items: row.map((value, index) => ({ title: say(guide.columns[index] ?? guide.title), value })),
    })),
  };
}
