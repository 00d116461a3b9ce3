/*
 * Shows a campaign as a banner whose press hands the button's action to deep link navigation, then
 * reports a click and a chosen promotion. The title and the label are each drawn only when they
 * have text.
 */
import { createPromotion } from 'core-analytics';
import type { ProductDetailCampaignDataFragment } from 'core-api';
import { useDeepLinkNavigation } from 'core-hooks';
import { Firebase } from 'core-services';
import { Svg, Text } from 'core-ui';

import { useProductDetailParams } from '../hooks/useProductDetailParams';
import { Banner } from './Banner';
import { CampaignIcon } from './CampaignIcon';
import { logClick } from './logClick';

type Props = Pick<ProductDetailCampaignDataFragment, 'text' | 'button' | 'icons'> & { index: number };

/** A banner that leads somewhere. */
export function CampaignCta({ text, button, icons, index }: Props) {
  const { stack } = useProductDetailParams();
  const follow = useDeepLinkNavigation(stack);
  const title = text?.title;

  const press = () => {
    // The first call makes the handler for this action and the second runs it.
    follow(button?.action)();
    logClick({ action: button?.label, name: title, variant: 'banner', url: button?.action?.deeplink?.link });
    // The slot is the place in the whole list, counted from 0, with undrawn campaigns included:
    // third in the list is slot 2.
    const promotion = createPromotion({ creative_name: title, creative_slot: index }, 'productDetailBanner');
    Firebase.Analytics.logEvent('select_promotion', promotion);
  };

  return (
    <Banner onPress={press} accessoryLeft={<CampaignIcon icons={icons} />} accessoryRight={<Svg name="arrow-right" />}>
      {title ? (
        <Text fontSize="xs" fontWeight="heavy" m={0}>
          {title}
        </Text>
      ) : null}
      {button?.label ? (
        <Text fontSize="3xs" textDecoration="underline" m={0}>
          {button.label}
        </Text>
      ) : null}
    </Banner>
  );
}
