/*
 * Picks the campaigns for each place in the app and shapes them into API records. Places are
 * filled by house and, except for the trending one, by department, through `campaignsFor`; the
 * carousel and the square also pass through `withSlips`.
 */
import type { ListingType, PromoStripeDataFragment } from 'core-api';

import type { Context } from '../context';
import { type Campaign, campaignsFor } from '../data/campaigns';
import { promoStripes } from '../data/promoStripes';
import { scenePicture } from '../pictures/addresses';
import { campaignRecord, withSlips } from '../records/campaign';
import { targetAction, targetLink } from '../records/link';
import type { Department } from '../shelves';
import type { Resolvers } from './index';

const records = (context: Context, place: Campaign['place'], gender: Department) =>
  campaignsFor(context.house, place, gender).map((campaign) => campaignRecord(context, campaign));

/** A brand's listing tells of what else there is; the app shows the first campaign that it can. */
const isAbout = ({ target }: Campaign, type: `${ListingType}`, id: string) =>
  'id' in target && target.id === id && target.to === (type === 'CATEGORY' ? 'category' : 'brand');

export const campaigns: Resolvers = {
  Query: { campaigns: () => ({}) },
  Campaigns: {
    // `name` stays English in every shop, while `text` follows the shop's language. A stripe
    // without a target gets no action.
    promoStripe: (_, __, context): PromoStripeDataFragment[] =>
      promoStripes[context.house].map(({ id, text, target }) => ({
        id,
        name: text.en,
        text: context.say(text),
        type: 'PROMO',
        button: {
          label: null,
          type: null,
          action: target && targetAction(context, target),
          labelShowMore: null,
          labelShowLess: null,
        },
      })),
    carousel: (_, { gender }: { gender?: Department }, context) =>
      withSlips(context, records(context, 'carousel', gender)),
    square: (_, { gender }: { gender?: Department }, context) => withSlips(context, records(context, 'square', gender)),
    // Two filters apply: a campaign that leads to the very listing on show is left out, and one
    // bound to a listing shows only there. A campaign without `listing` fits anywhere else. The
    // order is kept, which matters because the app takes the first it can show.
    listingMiddle: (
      _,
      { gender, listingId, listingType }: { gender?: Department; listingId: string; listingType: `${ListingType}` },
      context,
    ) =>
      campaignsFor(context.house, 'listing', gender)
        .filter((campaign) => !isAbout(campaign, listingType, listingId))
        .filter(({ listing }) => !listing || listing === listingId)
        .map((campaign) => campaignRecord(context, campaign)),
    // Only the first trending campaign is used; with none, the answer is null.
    trending: (_, __, context) => {
      const [campaign] = campaignsFor(context.house, 'trending');
      if (!campaign) return null;
      const title = context.say(campaign.title);
      return {
        title,
        description: context.say(campaign.subtitle),
        image: `${context.origin}${scenePicture(campaign.scene, 'wide')}`,
        link: targetLink(context, campaign.target, title),
      };
    },
  },
};
