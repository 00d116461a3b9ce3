import { createPromotion } from 'core-analytics';
import { isProduct } from 'core-api';
import { useDeepLinkNavigation, useUserWishlist } from 'core-hooks';
import { Firebase } from 'core-services';
import { useGiftGuideStore } from 'core-stores';
import { Box, createProductSliderGenderItem, Image, ProductsSlider, Row, SectionTitle, Text } from 'core-ui';

import type { GiftCategory, GiftPromotion } from './giftGuideItems';

interface Props extends GiftCategory {
  promotions: GiftPromotion[];
  /** The row's place in the page. */
  index: number;
}

/** What the shop has narrowed the category by. */
const Applied = ({ filters }: Pick<GiftCategory, 'filters'>) =>
  filters?.length ? (
    <Row wrap="wrap" px="s16" pt="s8" style={{ columnGap: 16, rowGap: 8 }}>
      {filters
        .filter(({ selected }) => selected)
        .map(({ id, icon, title }) => (
          <Row key={id} gap="s4" align="center">
            {icon && <Image source={icon} width={18} height={18} contentFit="cover" cachePolicy="disk" />}
            <Text fontSize="xs" fontWeight="medium" m={0}>
              {title}
            </Text>
          </Row>
        ))}
    </Row>
  ) : null;

export function ProductsHorizontalList({ products, title, titleEn, link, filters, promotions, index }: Props) {
  const gender = useGiftGuideStore.use.gender();
  const [{ ids }] = useUserWishlist();
  const follow = useDeepLinkNavigation('Home');
  const cards = (products ?? []).filter(isProduct).map(createProductSliderGenderItem('gift guide', gender));
  const viewAll = () => {
    for (const promotion of promotions) {
      Firebase.Analytics.logEvent('select_promotion', createPromotion(promotion, 'giftGuide'));
    }
    follow(link)();
  };

  if (cards.length === 0) return null;
  return (
    <Box wide bg="background" pb="s36">
      <Box px="s16">
        <SectionTitle title={title} accessoryRight={link && <SectionTitle.ViewAll onPress={viewAll} />} />
      </Box>
      <Applied filters={filters} />
      <Box pt="s20" minH={200}>
        <ProductsSlider
          key={index}
          data={cards}
          stack="Home"
          wishlistIds={ids}
          type={`gift guide / ${titleEn ?? ''}`}
        />
      </Box>
    </Box>
  );
}
