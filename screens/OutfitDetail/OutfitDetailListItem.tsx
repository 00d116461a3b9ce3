import type { useOpenProduct } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Box, Divider, ProductCardRow } from 'core-ui';
import { Logger } from 'core-utils';

import type { OutfitProduct } from './createProducts';

interface Props extends OutfitProduct {
  stack?: StackName;
  openProduct: ReturnType<typeof useOpenProduct>;
}

export function OutfitDetailListItem({ stack, openProduct, ...product }: Props) {
  const open = () => {
    if (!stack || !openProduct({ id: product.id, image: product.image ?? undefined }, stack)) {
      Logger.sentry.captureMessage(`OutfitDetailListItem - stack ${stack} is not supported`);
    }
  };
  return (
    <Box bg="background">
      <Box px="s16">
        <ProductCardRow {...product} onPress={open} />
      </Box>
      <Divider />
    </Box>
  );
}
