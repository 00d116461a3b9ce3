import type { CustomizationDataFragment, LinkedProductDataFragment, ProductDataFragment } from 'core-api';
import { type SizeGroups, useTranslation } from 'core-hooks';
import { Box, Button, Loaded, PressableOpacity, ProductSizePicker, Text, testID } from 'core-ui';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import { Customization } from '../Customization/Customization';
import type { ProductAvailability } from '../hooks/useAvailability';
import type { useProductDetail } from '../hooks/useProductDetail';
import { useProductDetailParams } from '../hooks/useProductDetailParams';
import { useProductSelectSize } from '../hooks/useProductSelectSize';
import { SelectSizeLinkedProducts } from './SelectSizeLinkedProducts';
import { SelectSizeSkeleton } from './SelectSizeSkeleton';
import { SelectSizeSoldOut } from './SelectSizeSoldOut';

interface Props extends ProductAvailability, Pick<ReturnType<typeof useProductDetail>, 'analytics'> {
  product?: ProductDataFragment | null;
  customization?: CustomizationDataFragment | null;
  linkedProducts?: LinkedProductDataFragment[] | null;
  /** Scrolls the page until all of the view can be seen. */
  bringIntoView: (view: View | null) => void;
}

const hasSize = (sizes: SizeGroups | undefined, id: string | null) =>
  [...(sizes?.values() ?? [])].some((group) => group.some((size) => size.id === id));

const NO_SIZE = { selectedSizeId: null, selectedSizeName: null };

function Panel({
  sizes,
  countAvailableSizes,
  hasSizeGuide,
  analytics,
  product,
  customization,
  linkedProducts,
  bringIntoView,
}: Props) {
  const { t } = useTranslation();
  const { productId, stack } = useProductDetailParams();
  const { handleAddToCart, handleSizeGuideOpen, customizationRef, isLoading, ...picker } = useProductSelectSize(
    productId,
    stack,
    Boolean(customization),
  );
  // Several screens can share the stack's choice. Only a size of this product is ever shown, and bought.
  const choice = hasSize(sizes, picker.selectedSizeId) ? picker : NO_SIZE;

  // Once the sheet closes, the size and the button stand there together: it looks as if all were done otherwise.
  const panel = useRef<View>(null);
  const reveal = useEffectEvent(() => bringIntoView(panel.current));
  useEffect(() => {
    if (picker.isOpen) reveal();
  }, [picker.isOpen]);

  return (
    <Box ref={panel} px="s16" pt="s20" gap="s12">
      {customization ? <Customization ref={customizationRef} customization={customization} stack={stack} /> : null}
      <ProductSizePicker
        {...picker}
        selectedSizeId={choice.selectedSizeId}
        selectedSizeName={choice.selectedSizeName}
        sizes={sizes}
        countAvailableSizes={countAvailableSizes}
        productId={productId}
        analytics={analytics}
        product={product}
      />
      {hasSizeGuide ? (
        <PressableOpacity
          onPress={handleSizeGuideOpen}
          alignSelf="flex-start"
          py="s12"
          my={-12}
          testID={testID.productDetail.sizeGuide}
        >
          <Text textDecoration="underline" m={0}>
            {t('screens.productDetail.sizeGuide')}
          </Text>
        </PressableOpacity>
      ) : null}
      <SelectSizeLinkedProducts linkedProducts={linkedProducts} />
      <Button onPress={handleAddToCart(choice.selectedSizeId)} isLoading={isLoading} testID={testID.cart.addToCart}>
        {t('screens.productDetail.addToCart')}
      </Button>
    </Box>
  );
}

/** Where the shopper picks a size and puts the product into the cart. */
export function SelectSize(props: Props) {
  const { productId } = useProductDetailParams();
  return (
    <Loaded query={props} skeleton={<SelectSizeSkeleton />} failure="button">
      {() =>
        props.isSoldOut ? (
          <SelectSizeSoldOut productId={productId} hasSizes={Boolean(props.sizes)} />
        ) : (
          <Panel {...props} />
        )
      }
    </Loaded>
  );
}
