import type { MenuGenderDataFragment, MenuItemDataFragment, MenuSectionDataFragment, SizeKind } from 'core-api';

import type { Context } from '../context';
import { childrenOf } from '../data/catalogue';
import type { Category } from '../data/categories';
import { hasSlips } from '../data/features';
import { type Text, text } from '../data/text';
import type { Target } from '../links';
import { brandPicture } from '../pictures/addresses';
import { shopUrl, targetLink } from '../records/link';
import { brandsFor, departmentOf, productsFor } from '../shelves';
import type { Resolvers } from './index';

type Department = `${SizeKind}`;

const everything = text('Everything', 'Vše', 'Alles', 'Všetko');
const brandsTitle = text('Brands', 'Značky', 'Marken', 'Značky');
const reduced = text('On sale', 'Ve slevě', 'Im Sale', 'V zľave');

function menuOf(context: Context, gender: Department): MenuGenderDataFragment {
  const { house, say } = context;
  const item = (type: string, id: string, label: string, target: Target): MenuItemDataFragment => ({
    id,
    type,
    gender,
    label,
    link: targetLink(context, target, label),
  });
  const isSold = ({ id }: Category) => productsFor(house, gender).some(({ categoryIds }) => categoryIds.includes(id));
  const department = departmentOf(gender);
  const sections = childrenOf(department.id)
    .filter(isSold)
    .map((section): MenuSectionDataFragment => {
      const shelves = childrenOf(section.id).filter(isSold);
      const sale: Target = {
        to: 'category',
        id: section.id,
        filters: [{ name: 'features', values: ['sale'] }],
        order: 'sale-desc',
      };
      const items = [
        item('CATEGORY', section.id, say(everything), { to: 'category', id: section.id }),
        ...shelves.map(({ id, name }) => item('CATEGORY', id, say(name), { to: 'category', id })),
        item('SALE', `${section.id}-sale`, say(reduced), sale),
      ];
      return {
        label: say(section.name),
        link: targetLink(context, { to: 'category', id: section.id }, say(section.name)),
        // New arrivals and the sale have no shelves of their own: a press opens them at once.
        groups: shelves.length > 0 ? [{ label: say(section.name), items }] : [],
      };
    });
  const brands = brandsFor(house, gender).map(({ id, name }) => item('BRAND', id, name, { to: 'brand', id }));
  return {
    label: say(gender === 'UNISEX' ? text('All', 'Vše', 'Alle', 'Všetko') : department.name),
    sections: [
      ...sections,
      {
        label: say(brandsTitle),
        link: targetLink(context, { to: 'brands' }, say(brandsTitle)),
        groups: [{ label: say(brandsTitle), items: brands }],
      },
    ],
  };
}

interface Entry {
  title: Text;
  /** One of the shop's articles. */
  page: string;
  /** The app has screens of its own for these, which only the profile opens. */
  deeplink?: string;
}

const SECTIONS: { type: string; title: Text; entries: Entry[]; isForCustomers?: boolean }[] = [
  {
    type: 'ACCOUNT',
    isForCustomers: true,
    title: text('My account', 'Můj účet', 'Mein Konto', 'Môj účet'),
    entries: [
      {
        title: text('My orders', 'Moje objednávky', 'Meine Bestellungen', 'Moje objednávky'),
        page: 'contact',
        deeplink: 'my-orders',
      },
      {
        title: text('My addresses', 'Moje adresy', 'Meine Adressen', 'Moje adresy'),
        page: 'contact',
        deeplink: 'my-addresses/detail',
      },
    ],
  },
  {
    type: 'BENEFITS',
    isForCustomers: true,
    title: text('My benefits', 'Moje výhody', 'Meine Vorteile', 'Moje výhody'),
    entries: [
      { title: text('Money back', 'Peníze zpět', 'Geld zurück', 'Peniaze späť'), page: 'cashback' },
      { title: text('Vouchers', 'Poukazy', 'Gutscheine', 'Poukazy'), page: 'vouchers' },
    ],
  },
  {
    type: 'SHOPPING',
    title: text('Shopping', 'Nákup', 'Einkaufen', 'Nákup'),
    entries: [
      { title: text('Shipping', 'Doprava', 'Versand', 'Doprava'), page: 'shipping' },
      { title: text('Returns', 'Vrácení zboží', 'Rückgabe', 'Vrátenie tovaru'), page: 'returns' },
      { title: text('Gift wrapping', 'Dárkové balení', 'Geschenkverpackung', 'Darčekové balenie'), page: 'wrapping' },
    ],
  },
  {
    type: 'SUPPORT',
    title: text('Help', 'Pomoc', 'Hilfe', 'Pomoc'),
    entries: [
      { title: text('Contact us', 'Napište nám', 'Kontakt', 'Napíšte nám'), page: 'contact' },
      {
        title: text('Terms and conditions', 'Obchodní podmínky', 'Geschäftsbedingungen', 'Obchodné podmienky'),
        page: 'terms',
      },
    ],
  },
];

export const menu: Resolvers = {
  Query: {
    menu: (_, __, context) => {
      const departments: Department[] = ['UNISEX', 'MEN', 'WOMEN'];
      if (context.house === 'trovana') departments.push('KIDS');
      return departments.map((department) => menuOf(context, department));
    },
    // A guest has no account to look after, and no benefits yet.
    navigation: (_, __, context) =>
      SECTIONS.filter(({ isForCustomers }) => !isForCustomers || context.customer).map(({ type, title, entries }) => ({
        type,
        title: context.say(title),
        items: entries.map((entry) => ({
          title: context.say(entry.title),
          link: {
            url: shopUrl(context, `page/${entry.page}`),
            slug: entry.page,
            title: context.say(entry.title),
            image: null,
            deeplink: entry.deeplink ? { link: entry.deeplink, filters: null, orderBy: null, orderWay: null } : null,
          },
        })),
      })),
    manufacturers: (_, __, context) =>
      brandsFor(context.house).map(({ id, name, slug }, index) => ({
        id,
        name: hasSlips(context.shop.code) && index === 0 ? null : name,
        logo: `${context.origin}${brandPicture(id)}`,
        url: shopUrl(context, `brand/${slug}`),
      })),
  },
};
