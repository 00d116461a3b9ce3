import type { ProductDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Box, Divider, SectionTitle } from 'core-ui';
import { concatOptionStrings } from 'core-utils';

import { OutfitsList } from './OutfitsList';
import { useOutfits } from './useOutfits';

interface Props {
  productId?: string;
  stack: StackName;
  product?: ProductDataFragment | null;
}

/** Outfits with the product in them. */
export function Outfits({ productId, stack, product }: Props) {
  const { t } = useTranslation();
  const { data } = useOutfits(productId);
  if (data.length === 0) return null;
  const productName = concatOptionStrings(product?.name, product?.mainCategory?.shortName);
  return (
    // Its line lies on the one that closes the reviews, when nothing stands between the two.
    <Box mt={-1}>
      <Divider bg="divider.dark" />
      <Box px="s16" pt="s36" pb="s20">
        <SectionTitle
          title={t('general.outfits')}
          subtitle={t('screens.productDetail.outfits.headline', { productName })}
        />
      </Box>
      <OutfitsList data={data} stack={stack} />
    </Box>
  );
}
