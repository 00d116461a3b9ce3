/*
 * Shows the gift page's categories as rows of cards, each with a title above a square picture. The
 * press handler comes from the screen and is passed through to the cards, which turn their own
 * link into an action.
 */
import type { GiftPageCategoriesDataFragment } from 'core-api';
import { Box, Image, PressableScale, Row, Text } from 'core-ui';
import { splitArray } from 'core-utils';

import type { Follow } from './follow';

type Category = NonNullable<GiftPageCategoriesDataFragment['data']>[number];

/**
 * The card is flexible so that cards in one row share its width. The square keeps its place even
 * without a picture.
 */
const ProductCard = ({ link, image, follow }: Category & { follow: Follow }) => (
  <Box flex={1}>
    <PressableScale onPress={follow(link)}>
      <Box bg="singletons.white" p="s16" gap="s8">
        <Text fontWeight="heavy" numberOfLines={1}>
          {link?.title}
        </Text>
        <Box wide aspectRatio={1}>
          {image?.mobile && <Image source={image.mobile} width="100%" height="100%" contentFit="cover" />}
        </Box>
      </Box>
    </PressableScale>
  </Box>
);

/**
 * Missing data counts as an empty list, which leaves just the title.
 */
export const Categories = ({ title, data, follow }: GiftPageCategoriesDataFragment & { follow: Follow }) => (
  <Box bg="backgroundLight" px="s16" py="s36" gap="s10">
    <Text fontSize="lg" fontWeight="heavy" textTransform="uppercase" textAlign="center" pb="s16">
      {title}
    </Text>
    {splitArray(data ?? [], 2).map((row) => (
      <Row key={row.map(({ link }) => link?.url).join()} gap="s10">
        {row.map((category, index) => (
          <ProductCard key={category.link?.url ?? index} {...category} follow={follow} />
        ))}
      </Row>
    ))}
  </Box>
);
