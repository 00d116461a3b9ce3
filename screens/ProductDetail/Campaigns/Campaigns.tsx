/*
 * Chooses a component for each campaign by its type and stacks them in the order given. An empty
 * list renders nothing, padding included.
 */
import { CampaignType, type ProductDetailCampaignDataFragment } from 'core-api';
import { Box } from 'core-ui';
import { compositionKey } from 'core-utils';

import { CampaignCta } from './CampaignCta';
import { CampaignInfo } from './CampaignInfo';

function Campaign({ type, index, ...campaign }: ProductDetailCampaignDataFragment & { index: number }) {
  switch (type) {
    case CampaignType.Info:
      return <CampaignInfo {...campaign} />;
    case CampaignType.Cta:
      return <CampaignCta {...campaign} index={index} />;
    // A type unknown here draws nothing but keeps its index, so the slots reported for later
    // banners don't shift.
    default:
      return null;
  }
}

/** What the shop has to say beside the product. */
export const Campaigns = ({ data }: { data: ProductDetailCampaignDataFragment[] }) =>
  data.length > 0 ? (
    <Box px="s16" pt="s16" gap="s8">
      {data.map((campaign, index) => (
        <Campaign key={compositionKey(campaign.id, index)} {...campaign} index={index} />
      ))}
    </Box>
  ) : null;
