/*
 * Turns a shop campaign into the record that core-api's types describe, with texts worded by the
 * context's say, absolute addresses for pictures and film, and the button's action taken from
 * targetAction. withSlips works on a finished list of such records and, where hasSlips holds for
 * the shop, replaces some fields by position in the list. It copies what it changes, so the
 * records passed in stay as they were.
 */
import type { CampaignDataFragment } from 'core-api';

import type { Context } from '../context';
import type { Campaign } from '../data/campaigns';
import { hasSlips } from '../data/features';
import { scenePicture } from '../pictures/addresses';
import { targetAction } from './link';

/**
 * A campaign's place picks the shape of the mobileApp picture alone: 'listing' gives a wide one,
 * while the mobile picture is square for every place.
 */
const SHAPES = { carousel: 'tall', square: 'square', listing: 'wide', trending: 'wide' } as const;

export function campaignRecord(context: Context, campaign: Campaign): CampaignDataFragment {
  const { origin, say } = context;
  const video = campaign.hasVideo ? `${origin}/video/campaign/${campaign.id}.mp4` : null;
  return {
    id: campaign.id,
    type: campaign.place,
    name: campaign.title.en,
    gradient: true,
    video: video ? { mobile: video, mobileApp: video } : null,
    image: {
      mobile: `${origin}${scenePicture(campaign.scene, 'square')}`,
      mobileApp: `${origin}${scenePicture(campaign.scene, SHAPES[campaign.place])}`,
    },
    align: { horizontal: 'center', vertical: 'bottom' },
    text: {
      title: say(campaign.title),
      uptitle: say(campaign.uptitle),
      subtitle: say(campaign.subtitle),
      color: '#ffffff',
      visible: true,
    },
    button: {
      label: say(campaign.button),
      type: 'white',
      action: targetAction(context, campaign.target),
      labelShowMore: null,
      labelShowLess: null,
    },
  };
}

/** The first has no title, the second no action and a lost film, the third no picture; all films share a file name. */
export function withSlips({ shop, origin }: Context, campaigns: CampaignDataFragment[]): CampaignDataFragment[] {
  if (!hasSlips(shop.code)) return campaigns;
  return campaigns.map((campaign, index) => {
    const { text, button } = campaign;
    // Called without an id, the address ends in lost/hero.mp4.
    const film = (id = 'lost') => ({ mobile: null, mobileApp: `${origin}/video/campaign/${id}/hero.mp4` });
    if (index === 0) return { ...campaign, gradient: null, text: text && { ...text, title: '' } };
    if (index === 1) return { ...campaign, video: film(), button: button && { ...button, action: null } };
    if (index === 2) return { ...campaign, image: null };
    // From the fourth record on the film alternates: index 3 is odd and takes winter-court, index
    // 4 takes weekday-dresses.
    return { ...campaign, video: film(index % 2 ? 'winter-court' : 'weekday-dresses') };
  });
}
