/*
 * Answers a gift guide request for one event, such as a holiday, with filter groups and a page of
 * gift ideas with products. The selected filters steer everything: groupsOf marks them in the
 * groups, and giftsFor narrows the house's products by them. Each idea then picks its kinds of
 * product from those gifts, and ideas left with none are dropped before the list is cut into
 * pages. Nothing is kept between requests, so each page is worked out afresh from the filters sent
 * with it.
 */
import type { GiftGuideFilterGroupDataFragment, GiftGuideFilterInput, GiftGuideInput, GiftGuideQuery } from 'core-api';

import type { Context } from '../context';
import { type GiftEvent, nextDateOf } from '../data/giftEvents';
import { BUDGETS_IN_EUROS, type GiftIdea, giftIdeas, lifestylesOf, sellingPoints } from '../data/gifts';
import { priceIn } from '../data/prices';
import { savableSizes } from '../data/sizes';
import { type Text, text } from '../data/text';
import type { Product } from '../data/types';
import { pageOf } from '../listing/listing';
import { mostCommon } from '../listing/search';
import { brandPicture, scenePicture } from '../pictures/addresses';
import { brandsFor, type Department, oneOfEachModel, productsFor, shelfOf } from '../shelves';
import { targetLink } from './link';
import { formatAmount } from './money';
import { productRecord } from './product';

type Guide = NonNullable<GiftGuideQuery['giftGuide']>;
type Group = GiftGuideFilterGroupDataFragment;

/**
 * The ids are what a GENDER filter sends back, and giftsFor finds the department by them, so both
 * sides must use this list.
 */
const genders: { id: string; title: Text; department: Exclude<Department, null | undefined> }[] = [
  { id: 'women', title: text('Her', 'Ni', 'Sie', 'Ňu'), department: 'WOMEN' },
  { id: 'men', title: text('Him', 'Něj', 'Ihn', 'Neho'), department: 'MEN' },
  { id: 'kids', title: text('A child', 'Dítě', 'Ein Kind', 'Dieťa'), department: 'KIDS' },
];

/**
 * Links a filter's type to the size type used by products and savable sizes. The keys double as
 * group ids, so groupsOf and giftsFor both depend on them.
 */
const SIZES = { SIZE_FOOTWEAR: 'footwear', SIZE_APPAREL: 'apparel' } as const;

/** A budget that sounds like one in the shop's currency. */
const budgetIn = ({ shop: { currency } }: Context, euros: number) =>
  Math.round((euros * currency.perEuro) / currency.step) * currency.step;

const upTo = text('Up to', 'Do', 'Bis', 'Do');

/**
 * Builds the groups in the order they are listed. Departments without products in this house are
 * left out, so nobody can pick one that leads nowhere.
 */
function groupsOf(context: Context, event: GiftEvent, isSelected: (type: string, id: string) => boolean): Group[] {
  const { house, origin, say } = context;
  // GENDER and BUDGET take a single choice, which matches giftsFor reading only the first value of
  // each. The null icon comes before the spread, so an item that brings its own icon keeps it.
  const group = (
    id: string,
    title: Text,
    items: { id: string; title: string; titleEn: string; icon?: string }[],
  ): Group => ({
    id,
    title: say(title),
    prioritized: !['BRAND', 'SIZE_FOOTWEAR', 'SIZE_APPAREL'].includes(id),
    multiple: id !== 'GENDER' && id !== 'BUDGET',
    items: items.map((item) => ({ icon: null, ...item, selected: isSelected(id, item.id) })),
  });
  const worded = ({ id, title }: { id: string; title: Text }) => ({ id, title: say(title), titleEn: title.en });
  const sizes = (id: keyof typeof SIZES, title: Text) => {
    // Offers the first group of values for the type; if there is none, the filter group is still
    // returned, with no items.
    const values = savableSizes.find((type) => type.id === SIZES[id])?.groups[0]?.values ?? [];
    return group(
      id,
      title,
      values.map((value) => ({ id: value, title: value, titleEn: value })),
    );
  };
  return [
    group(
      'GENDER',
      text('A present for', 'Dárek pro', 'Ein Geschenk für', 'Darček pre'),
      genders.filter(({ department }) => productsFor(house, department).length > 0).map(worded),
    ),
    group(
      'BUDGET',
      text('How much may it cost?', 'Kolik smí stát?', 'Was darf es kosten?', 'Koľko smie stáť?'),
      BUDGETS_IN_EUROS.map((euros) => ({
        id: String(euros),
        title: `${say(upTo)} ${formatAmount(context, budgetIn(context, euros))}`,
        titleEn: `Up to ${euros}`,
      })),
    ),
    group(
      'LIFESTYLE',
      text('You find them', 'Nejčastěji bývá', 'Du triffst sie', 'Najčastejšie býva'),
      lifestylesOf(event.name).map(worded),
    ),
    group(
      'BRAND',
      text('Favourite brands', 'Oblíbené značky', 'Lieblingsmarken', 'Obľúbené značky'),
      brandsFor(house).map(({ id, name }) => ({
        id,
        title: name,
        titleEn: name,
        icon: `${origin}${brandPicture(id)}`,
      })),
    ),
    sizes('SIZE_FOOTWEAR', text('Shoe size', 'Velikost bot', 'Schuhgröße', 'Veľkosť topánok')),
    sizes('SIZE_APPAREL', text('Clothing size', 'Velikost oblečení', 'Kleidergröße', 'Veľkosť oblečenia')),
  ];
}

/** What may be given, by the chosen filters. A size only rules out things that come in sizes of its type. */
function giftsFor(context: Context, event: GiftEvent, chosen: (type: string) => string[]): Product[] {
  const { house, shop } = context;
  const [gender] = chosen('GENDER');
  const [budget] = chosen('BUDGET');
  // The filter's id is in euros and goes through the same budgetIn as its title, so the limit
  // equals the amount shown. With 25 to the euro and steps of 100, 30 euros make 750, which rounds
  // to 800. Without a budget the limit is infinite and every price passes.
  const most = budget ? budgetIn(context, Number(budget)) : Number.POSITIVE_INFINITY;
  // Collects the product kinds of the chosen lifestyles. One without kinds adds nothing, and if
  // the list ends up empty the test below lets every kind through.
  const kinds = lifestylesOf(event.name)
    .filter(({ id }) => chosen('LIFESTYLE').includes(id))
    .flatMap((lifestyle) => lifestyle.kinds ?? []);
  const brands = chosen('BRAND');
  const fits = (product: Product) =>
    Object.entries(SIZES).every(([type, sizeType]) => {
      // With shoe size 42 chosen, a shoe needs a variant in 42 with stock online, while a shirt
      // passes this round because its size type differs. Only a variant's first size is compared.
      const sizes = chosen(type);
      return (
        sizes.length === 0 ||
        product.sizeType !== sizeType ||
        product.variants.some(({ online, sizes: own }) => online > 0 && sizes.includes(own[0]?.value ?? ''))
      );
    });
  // Stays undefined when no gender is chosen; children's products are then filtered out below, as
  // they are for every department but KIDS.
  const department = genders.find(({ id }) => id === gender)?.department;
  // Different filters must all hold, while the values within one are alternatives: two brands and
  // a budget mean either brand, at or below that price.
  return productsFor(house, department).filter(
    (product) =>
      (department === 'KIDS' || product.gender !== 'KIDS') &&
      priceIn(shop, product).price <= most &&
      (kinds.length === 0 || kinds.includes(product.kind)) &&
      (brands.length === 0 || brands.includes(product.brandId)) &&
      fits(product),
  );
}

const IDEAS_PER_PAGE = 3;

/**
 * Filters, ideas and products are tied together here, and the order matters: the gifts must be
 * known before an idea can be judged empty, and the empty ideas must be gone before paging.
 */
export function giftGuideRecord(context: Context, event: GiftEvent, input: GiftGuideInput): Guide {
  const { origin, say } = context;
  const selected: readonly GiftGuideFilterInput[] = input.selectedFilters ?? [];
  // Gives the selected ids of one type in the order they were sent, or an empty list, which the
  // filters treat as no restriction.
  const chosen = (type: string) => selected.filter((filter) => filter.type === type).map(({ id }) => id);
  const groups = groupsOf(context, event, (type, id) => chosen(type).includes(id));
  const gifts = giftsFor(context, event, chosen);
  // Runs once to test an idea and again for those on the page, both times on the same gifts, so an
  // idea that is shown has products.
  const productsOf = (idea: GiftIdea) => oneOfEachModel(gifts.filter(({ kind }) => idea.kinds.includes(kind)));
  // An idea without events suits them all. Dropping empty ideas before pageOf means they don't use
  // up one of the three places on a page.
  const ideas = giftIdeas.filter(
    (idea) => (!idea.events || idea.events.includes(event.name)) && productsOf(idea).length > 0,
  );
  const { items, nextPage } = pageOf(ideas, input.page, IDEAS_PER_PAGE);
  // Collected from the groups rather than from the input, so a selected filter that no group
  // offers isn't listed. Every category gets this same list.
  const applied = groups.flatMap((group) => group.items ?? []).filter((item) => item.selected);
  const title = say(event.title);
  return {
    event: {
      id: event.name,
      name: event.name,
      title,
      description: say(event.description),
      date: nextDateOf(event).toISOString(),
      theme: {
        backgroundColor: event.background,
        textColor: '#ffffff',
        images: { mobileApp: `${origin}${scenePicture(event.scene, 'wide')}` },
      },
    },
    uniqueSellingPropositions: sellingPoints.map((point) => ({
      id: point.id,
      title: say(point.title),
      description: say(point.description),
      icon: `${origin}/img/icon/${point.icon}.svg`,
    })),
    listing: {
      title: say(text('Our ideas', 'Naše tipy', 'Unsere Ideen', 'Naše tipy')),
      link: targetLink(context, { to: 'giftGuide', id: event.name }, title),
      nextPage,
      categories: items.map((idea) => {
        // Ten products at most, one of each model.
        const products = productsOf(idea).slice(0, 10);
        // The idea links to the shelf that occurs most among the products shown, not among all
        // that match; without a shelf the link is null.
        const [shelf] = mostCommon(products, shelfOf, 1);
        return {
          title: say(idea.title),
          titleEn: idea.title.en,
          link: shelf ? targetLink(context, { to: 'category', id: shelf }, say(idea.title)) : null,
          products: products.map((product) => productRecord(context, product)),
          filters: applied,
        };
      }),
      filter: {
        groups,
        additionalButton: {
          showLabel: say(text('More filters', 'Další filtry', 'Mehr Filter', 'Ďalšie filtre')),
          hideLabel: say(text('Fewer filters', 'Méně filtrů', 'Weniger Filter', 'Menej filtrov')),
        },
        ctaButton: {
          label: say(text('Show presents', 'Ukázat dárky', 'Geschenke zeigen', 'Ukázať darčeky')),
          loadingLabel: say(text('Looking…', 'Hledáme…', 'Wir suchen…', 'Hľadáme…')),
        },
      },
    },
  };
}
