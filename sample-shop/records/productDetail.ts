import { randomUUID } from 'node:crypto';
import type {
  CustomizationDataFragment,
  ProductDetailCampaignDataFragment,
  ProductDetailDataFragment,
  SizeGuideDataFragment,
} from 'core-api';

import type { Context } from '../context';
import { findBrand, findProduct } from '../data/catalogue';
import { colours } from '../data/colours';
import { carriers } from '../data/delivery';
import { propertiesOf } from '../data/properties';
import { shops } from '../data/shops';
import { sizeGuideOf } from '../data/sizeGuides';
import { text } from '../data/text';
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

function campaignsOf(context: Context, { sizeType, isVoucher }: Product): ProductDetailCampaignDataFragment[] {
  const { say, origin } = context;
  const club: Target = { to: 'club' };
  const icon = (name: string) => ({ mobile: `${origin}/img/icon/${name}.svg` });
  const words = (title: string, subtitle: string | null) => ({
    title,
    subtitle,
    uptitle: null,
    color: null,
    visible: true,
  });
  if (isVoucher) return [];
  const returns: ProductDetailCampaignDataFragment = {
    id: 'returns',
    type: 'INFO',
    text: words(
      say(
        text(
          'Free returns for 30 days',
          '30 dní na vrácení zdarma',
          '30 Tage kostenlose Rückgabe',
          '30 dní na vrátenie zadarmo',
        ),
      ),
      say(
        text(
          'Try it on at home. If it is not the one, put the enclosed label on the box and leave it at any pickup point.',
          'Zkuste si to doma. Když to nebude ono, nalepte na krabici přiložený štítek a nechte ji na kterémkoli výdejním místě.',
          'Probier es zu Hause an. Passt es nicht, kleb das beigelegte Etikett auf den Karton und gib ihn an einem Abholpunkt ab.',
          'Vyskúšajte si to doma. Keď to nebude ono, nalepte na krabicu priložený štítok a nechajte ju na ktoromkoľvek výdajnom mieste.',
        ),
      ),
    ),
    button: {
      label: null,
      type: null,
      action: null,
      labelShowMore: say(text('Show more', 'Zobrazit více', 'Mehr anzeigen', 'Zobraziť viac')),
      labelShowLess: say(text('Show less', 'Zobrazit méně', 'Weniger anzeigen', 'Zobraziť menej')),
    },
    icons: icon('return'),
  };
  const cashback: ProductDetailCampaignDataFragment = {
    id: 'cashback',
    type: 'CTA',
    text: words(
      say(text('Members get 5% back', 'Členům vracíme 5 %', 'Mitglieder bekommen 5 % zurück', 'Členom vraciame 5 %')),
      null,
    ),
    button: {
      label: say(text('Join the club', 'Přidat se do klubu', 'Dem Club beitreten', 'Pridať sa do klubu')),
      type: null,
      action: targetAction(context, club),
      labelShowMore: null,
      labelShowLess: null,
    },
    icons: icon('coin'),
  };
  return sizeType === 'footwear' ? [returns, cashback] : [returns];
}

/** Whether an outfit is built around the product; if not, the app asks for what goes with it. */
const hasOutfit = ({ house }: Context, { id }: Product) =>
  outfitsFor(house).some(({ pieces }) => pieces[0]?.productId === id);

export function productDetailRecord(context: Context, product: Product): ProductDetailDataFragment {
  const { say, origin, house } = context;
  const brand = findBrand(product.brandId);
  const colour = colours[product.colourway.colour];
  return {
    product: productRecord(context, product),
    brand: brand ? { description: say(brand.description), perex: say(brand.perex) } : null,
    description: say(product.description),
    url: shopUrl(context, productPath(product)),
    hreflang: shops.map(({ code }) => ({ locale: code, url: `${origin}/${code}/${productPath(product)}` })),
    attributes: { color: { id: product.colourway.colour, title: say(colour), name: colour.en } },
    colorVariations: product.colourIds.flatMap((id) => {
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
    campaignList: campaignsOf(context, product),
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

export function sizeGuideRecord({ say }: Context, product: Product): SizeGuideDataFragment | null {
  const guide = sizeGuideOf(product);
  if (!guide) return null;
  const titled = (entry: { title: typeof guide.title; text: typeof guide.title }) => ({
    title: say(entry.title),
    text: say(entry.text),
  });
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
