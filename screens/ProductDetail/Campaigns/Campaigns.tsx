import type { ProductDetailCampaignDataFragment } from 'core-api';

export const Campaigns = (_: { data: ProductDetailCampaignDataFragment[] }) => null;
