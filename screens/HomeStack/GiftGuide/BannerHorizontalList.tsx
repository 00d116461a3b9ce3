import { byBrand } from 'core-config';
import { useDeepLinkNavigation } from 'core-hooks';
import { voucherPictures } from 'core-resources';
import { headingCase, spacing } from 'core-theme';
import { Box, HorizontalList, Image, PressableScale, Text } from 'core-ui';

import type { GiftVouchers } from './giftGuideItems';

/** For whoever can't decide. */
export function BannerHorizontalList({ vouchers }: { vouchers?: GiftVouchers }) {
  const follow = useDeepLinkNavigation('Home');
  if (!vouchers) return null;
  return (
    <Box wide bg="background" pb="s36">
      <Box bg={byBrand({ trovana: 'backgroundDark', lumisse: 'primary.base' })} pb="s32" overflow="hidden">
        <Box absolute inset={0}>
          <Image source={byBrand(voucherPictures)} width="100%" height="100%" contentFit="cover" />
        </Box>
        <Box px="s16" py="s32" gap="s16">
          <Text
            fontSize="3xl"
            fontWeight="medium"
            color="singletons.white"
            textAlign="center"
            textTransform={headingCase}
          >
            {vouchers.title}
          </Text>
          <Text fontSize="xs" color="singletons.white" textAlign="center" textTransform={headingCase}>
            {vouchers.description}
          </Text>
        </Box>
        <HorizontalList
          data={vouchers.items ?? []}
          keyExtractor={({ url }, index) => url ?? String(index)}
          renderItem={({ item }) => (
            <PressableScale onPress={follow(item)}>
              <Box p="s16" borderWidth="s1" borderColor="singletons.white">
                <Text fontSize="xs" fontWeight="medium" color="singletons.white" m={0}>
                  {item.title}
                </Text>
              </Box>
            </PressableScale>
          )}
          contentContainerStyle={{ paddingHorizontal: spacing.s16, gap: spacing.s16 }}
        />
      </Box>
    </Box>
  );
}
