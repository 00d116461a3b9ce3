import type { LinkDataFragment } from 'core-api';
import { useDeepLinkNavigation, useTranslation, useUserWishlist } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Box, type ProductSliderItem, ProductsSlider, SectionTitle } from 'core-ui';

import { Section } from './Section';

interface Props {
  data: ProductSliderItem[];
  stack: StackName;
  link?: LinkDataFragment | null;
}

export function DiscountedForYou({ data, stack, link }: Props) {
  const { t } = useTranslation();
  const [{ ids }] = useUserWishlist();
  const follow = useDeepLinkNavigation(stack);
  if (data.length === 0) return null;
  return (
    <Section
      title={t('screens.home.discountedForYou')}
      accessoryRight={link ? <SectionTitle.ViewAll onPress={follow(link)} /> : null}
    >
      <Box minH={230}>
        <ProductsSlider data={data} stack={stack} wishlistIds={ids} type="discountedForYou" />
      </Box>
    </Section>
  );
}
