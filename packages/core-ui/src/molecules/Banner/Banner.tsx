import { createPromotion } from 'core-analytics';
import { type ServerLink, useDeepLinkNavigation, useTranslation } from 'core-hooks';
import { Firebase } from 'core-services';
import { memo } from 'react';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableRipple } from '../../atoms/PressableRipple';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';

interface Props {
  id?: string | null;
  title?: string | null;
  image?: string | null;
  action?: ServerLink | null;
  creativeSlot?: number | null;
  index?: number;
}

/** A campaign's tile on the home page. */
export const Banner = memo(function Banner({ title, image, action, creativeSlot, index = 0 }: Props) {
  const { t } = useTranslation();
  const follow = useDeepLinkNavigation();

  const press = () => {
    if (!action) return;
    follow(action)();
    if (!title || creativeSlot == null) return;
    const promotion = createPromotion({ creative_name: title, creative_slot: creativeSlot }, 'homepageFirstBanners');
    Firebase.Analytics.logEvent('select_promotion', promotion);
  };

  return (
    <Box>
      <PressableRipple rippleConfig={{ foreground: true }} onPress={press} accessibilityLabel={title ?? undefined}>
        {image ? (
          <Image source={image} width="100%" style={{ aspectRatio: 1 }} testID={testID.home.banner(index)} />
        ) : null}
      </PressableRipple>
      <Box h="s8" />
      {title ? (
        <PressableRipple onPress={press}>
          <Box px="s16" py="s8">
            <Text fontSize="lg" fontWeight="heavy" textTransform="uppercase">
              {title}
            </Text>
            <Box pt="s10">
              <Text fontSize="xs" color="textBody" fontWeight="medium" textDecoration="underline">
                {t('general.showProducts')}
              </Text>
            </Box>
          </Box>
        </PressableRipple>
      ) : null}
    </Box>
  );
});
