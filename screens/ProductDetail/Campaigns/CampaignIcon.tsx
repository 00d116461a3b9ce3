/*
 * Draws a campaign's mobile icon as a small square, or nothing without one.
 */
import type { ProductDetailCampaignDataFragment } from 'core-api';
import { Image } from 'core-ui';

export const CampaignIcon = ({ icons }: Pick<ProductDetailCampaignDataFragment, 'icons'>) =>
  icons?.mobile ? <Image source={icons.mobile} width="s22" height="s22" contentFit="cover" /> : null;
