/*
 * Draws one colour as a small framed picture that switches the product when pressed. The selected
 * one is disabled, and its frame is coloured where the others have a transparent one of the same
 * width, so selecting moves nothing.
 */
import { Device } from 'core-theme';
import { Box, Image, PressableOpacity, testID } from 'core-ui';

import { useSwitchProduct } from '../hooks/useSwitchProduct';

interface Props {
  productId: string;
  image: string;
  name?: string | null;
  index: number;
  isSelected: boolean;
}

/** One colour: a tap turns the screen to it. */
export function ColorVariation({ productId, image, name, index, isSelected }: Props) {
  const switchProduct = useSwitchProduct();
  // One id serves both platforms: iOS carries it on the pressable, Android on the image inside.
  const id = testID.productDetail.colorVariant(index);
  return (
    <PressableOpacity
      w="s52"
      h="s52"
      mr="s10"
      opacityStrength="high"
      disabled={isSelected}
      accessibilityLabel={name ?? undefined}
      accessibilityState={{ selected: isSelected, disabled: isSelected }}
      onPress={() => switchProduct(productId)}
      testID={Device.selectOnlyIOS(id)}
    >
      <Box borderWidth="s1" borderRadius="r8" borderColor={isSelected ? 'primary.base' : 'transparent'}>
        <Image
          source={image}
          recyclingKey={image}
          width="s50"
          height="s50"
          borderRadius={8}
          testID={Device.selectOnlyAndroid(id)}
        />
      </Box>
    </PressableOpacity>
  );
}
