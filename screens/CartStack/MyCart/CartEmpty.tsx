import { useFocusEffect } from '@react-navigation/native';
import { useBottomTabHeight } from 'core-hooks';
import { emptyCartAnimation, emptyCartPicture } from 'core-resources';
import { Device, duration, spacing } from 'core-theme';
import { Center, createDynamicComponent, Image, LottieBox, PressableOpacity, testID } from 'core-ui';
import { useCallback, useState } from 'react';
import { useWindowDimensions } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/** Plays whenever the shopper comes to the tab, and once more at a tap. */
function LumisseEmptyCart({ width, height }: Size) {
  const [turn, setTurn] = useState(0);
  const play = () => setTurn((last) => last + 1);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setTurn((last) => last + 1), duration.d400);
      return () => clearTimeout(timer);
    }, []),
  );
  return (
    <PressableOpacity onPress={play} accessible={false} testID={testID.cart.empty}>
      <LottieBox
        key={turn}
        source={emptyCartAnimation}
        width={width / 1.4}
        height={height}
        resizeMode="contain"
        autoPlay={turn > 0}
        loop={false}
      />
    </PressableOpacity>
  );
}

const Drawing = createDynamicComponent({
  trovana: ({ width, height }: Size) => (
    <Image
      source={emptyCartPicture}
      width={width - 2 * spacing.s36}
      height={height}
      contentFit="contain"
      testID={testID.cart.empty}
    />
  ),
  lumisse: LumisseEmptyCart,
});

export function CartEmpty() {
  const window = useWindowDimensions();
  const { height: tabHeight } = useBottomTabHeight();
  const height = window.height - tabHeight - Device.footer.medium - spacing.s100;
  return (
    <Center h={height} mx="s36">
      <Drawing width={window.width} height={height} />
    </Center>
  );
}
