/*
 * Builds the gift page, the gift guides and the list of gift cards. Texts and banners are fixed
 * here, while events, categories and products are looked up in the data modules for each request.
 * Nothing is stored, so the answers depend on the context and on which events are coming up. Links
 * are made through `targetLink` and `productLink`, and pictures get the origin of the request in
 * front.
 */
import type { GiftGuideInput, GiftPageDataFragment, ImageDataFragment } from 'core-api';

import type { Context } from '../context';
import { findCategory, products } from '../data/catalogue';
import { findGiftEvent, giftEventsFrom } from '../data/giftEvents';
import { priceIn } from '../data/prices';
import { type Text, text } from '../data/text';
import type { Target } from '../links';
import { categoryPicture, scenePicture } from '../pictures/addresses';
import { giftGuideRecord } from '../records/giftGuide';
import { productLink, targetLink } from '../records/link';
import { formatAmount } from '../records/money';
import type { Resolvers } from './index';

/**
 * Each screen size gets its own crop of the same scene, so a scene name has to exist in the tall,
 * square and wide shapes.
 */
const scene = ({ origin }: Context, name: string): ImageDataFragment => ({
  mobile: `${origin}${scenePicture(name, 'tall')}`,
  tablet: `${origin}${scenePicture(name, 'square')}`,
  desktop: `${origin}${scenePicture(name, 'wide')}`,
});

/**
 * A banner of the gift page before translation: the texts hold all languages, and the target
 * becomes a link once the context is known.
 */
interface Tip {
  /**
   * Goes out as the banner's id, and `giftPage` also uses it to leave a tip out for a house.
   */
  id: string;
  scene: string;
  title: Text;
  text: Text;
  target: Target;
}

/**
 * The order here is the order on the page. The category ids in the targets are not looked up
 * before the link is made, unlike those in `SHELVES`, so they have to be kept in step with the
 * catalogue by hand.
 */
const TIPS: Tip[] = [
  {
    id: 'small',
    scene: 'gifts-small',
    title: text('Small things', 'Maličkosti', 'Kleinigkeiten', 'Maličkosti'),
    text: text(
      'Socks, wallets and other good excuses to meet',
      'Ponožky, peněženky a jiné dobré důvody se potkat',
      'Socken, Geldbeutel und andere gute Gründe, sich zu treffen',
      'Ponožky, peňaženky a iné dobré dôvody sa stretnúť',
    ),
    target: { to: 'category', id: '6300', order: 'price-asc' },
  },
  {
    id: 'warm',
    scene: 'gifts-warm',
    title: text('Something warm', 'Něco teplého', 'Etwas Warmes', 'Niečo teplé'),
    text: text(
      'For everybody who says they are never cold',
      'Pro všechny, co tvrdí, že jim nikdy není zima',
      'Für alle, die behaupten, nie zu frieren',
      'Pre všetkých, čo tvrdia, že im nikdy nie je zima',
    ),
    target: { to: 'category', id: '6202' },
  },
  {
    id: 'runners',
    scene: 'gifts-runners',
    title: text('For runners', 'Pro běžce', 'Für Läufer', 'Pre bežcov'),
    text: text(
      'They will be gone for an hour. You have the sofa.',
      'Budou hodinu pryč. Gauč je váš.',
      'Sie sind eine Stunde weg. Das Sofa gehört dir.',
      'Budú hodinu preč. Gauč je váš.',
    ),
    target: { to: 'category', id: '6102' },
  },
];

/**
 * Category ids in the order they are shown. One that `findCategory` does not know drops out
 * without an error.
 */
const SHELVES = ['6101', '6301', '6302', '6305', '6303'];

/**
 * Banner positions are counted after the filter, so they have no gaps. The house trovana gets
 * small, warm and runners as 0, 1 and 2; another house gets small and warm as 0 and 1.
 */
function giftPage(context: Context): GiftPageDataFragment {
  const { house, origin, say } = context;
  // Two events at most become links in the header, and the first also lends its picture. With no
  // event coming up the links are empty and the Christmas scene steps in.
  const events = giftEventsFrom().slice(0, 2);
  return {
    header: {
      title: say(text('Presents that fit', 'Dárky, které padnou', 'Geschenke, die passen', 'Darčeky, ktoré sadnú')),
      text: say(
        text(
          'And if not, we exchange them',
          'A když ne, vyměníme je',
          'Und wenn nicht, tauschen wir um',
          'A keď nie, vymeníme ich',
        ),
      ),
      theme: 'dark',
      image: scene(context, events[0]?.scene ?? 'gift-christmas'),
      links: events.map(({ name, title }) => targetLink(context, { to: 'giftGuide', id: name }, say(title))),
    },
    banners: TIPS.filter(({ id }) => house === 'trovana' || id !== 'runners').map((tip, position) => ({
      id: tip.id,
      position,
      type: 'BANNER',
      theme: 'light',
      align: 'center',
      label: null,
      promotionArea: 'gift-page',
      title: say(tip.title),
      text: say(tip.text),
      image: scene(context, tip.scene),
      link: targetLink(context, tip.target, say(tip.title)),
    })),
    categories: {
      title: say(text('Or look around', 'Nebo se rozhlédněte', 'Oder sieh dich um', 'Alebo sa poobzerajte')),
      data: SHELVES.flatMap((id) => findCategory(id) ?? []).map(({ id, name }) => {
        // Categories have one picture, so the same address serves all three screen sizes.
        const picture = `${origin}${categoryPicture(id)}`;
        return {
          link: targetLink(context, { to: 'category', id }, say(name)),
          image: { mobile: picture, tablet: picture, desktop: picture },
        };
      }),
    },
    infoStripes: [
      {
        position: 1,
        theme: 'light',
        text: say(
          text(
            'Returns until the end of January',
            'Vrácení do konce ledna',
            'Rückgabe bis Ende Januar',
            'Vrátenie do konca januára',
          ),
        ),
      },
    ],
  };
}

export const gifts: Resolvers = {
  Query: {
    // An event that is over, or that nobody has heard of, has no guide; without a name it is the next one.
    giftGuide: (_, { input }: { input: GiftGuideInput }, context) => {
      // A given name is looked up even if it is not the next event, and an unknown one does not
      // fall back to the next. Without any coming event the result is undefined, which becomes
      // null below.
      const event = input.eventName ? findGiftEvent(input.eventName) : giftEventsFrom()[0];
      return event ? giftGuideRecord(context, event, input) : null;
    },
    giftVouchers: (_, __, context) => ({
      title: context.say(text('A gift card', 'Dárková karta', 'Eine Geschenkkarte', 'Darčeková karta')),
      description: context.say(
        text(
          'Always the right size, and there within minutes',
          'Vždy správná velikost, a za pár minut u vás',
          'Immer die richtige Größe, und in Minuten da',
          'Vždy správna veľkosť, a o pár minút u vás',
        ),
      ),
      items: products
        .filter(({ kind }) => kind === 'giftcard')
        .map((card) => {
          // The price is part of the label, since cards may differ in nothing but their value. It
          // is the price of this shop, formatted for it.
          const value = formatAmount(context, priceIn(context.shop, card).price);
          return productLink(context, card, `${card.colourway.name} · ${value}`);
        }),
    }),
    // Carries no data: `giftPage` under `Pages` works from the context alone.
    pages: () => ({}),
  },
  Pages: { giftPage: (_, __, context) => giftPage(context) },
};
