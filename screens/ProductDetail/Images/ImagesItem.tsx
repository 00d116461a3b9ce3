import { navigate, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { selectorCustomization, useProductState } from 'core-stores';
import { Device } from 'core-theme';
import { Image, PressableOpacity, testID } from 'core-ui';

import { CustomizationOverlay } from '../Customization/CustomizationOverlay';
import { useProductDetailParams } from '../hooks/useProductDetailParams';
import { PRODUCT_IMAGE_HEIGHT } from '../sizes';

function Print() {
  const { stack } = useProductDetailParams();
  const { name, number } = useProductState(selectorCustomization(stack));
  return <CustomizationOverlay text={name} number={number} />;
}

interface Props {
  url: string;
  /** Where the gallery has it. */
  place: number;
  /** Where the carousel has it. */
  index: number;
  hasCustomization: boolean;
  /** For readers of the screen. */
  label: string;
}

export function ImagesItem({ url, place, index, hasCustomization, label }: Props) {
  const navigation = useAppNavigation();
  const { productId } = useProductDetailParams();
  const id = testID.productDetail.image(index);
  return (
    <PressableOpacity
      opacityStrength="none"
      accessibilityLabel={label}
      onPress={() => {
        if (productId) navigate(navigation, Routes.GALLERY, { productId, initialIndex: place });
      }}
      testID={Device.selectOnlyIOS(id)}
    >
      <Image
        source={url}
        recyclingKey={url}
        width={PRODUCT_IMAGE_HEIGHT}
        height={PRODUCT_IMAGE_HEIGHT}
        contentFit="cover"
        testID={Device.selectOnlyAndroid(id)}
      />
      {hasCustomization && index === 0 ? <Print /> : null}
    </PressableOpacity>
  );
}
