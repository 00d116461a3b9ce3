import { byBrand } from 'core-config';
import { ABox } from 'core-ui';
import type { ReactNode } from 'react';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FIXED_TOP_RANGE } from '../sizes';

const BACKGROUND = byBrand({ trovana: 'backgroundLight', lumisse: 'background' });

interface Props {
  translateY: SharedValue<number>;
  children: ReactNode;
}

/** Scrolls with the page, but stays at the top when that is pulled down. */
export function ScrollAreaFixed({ translateY, children }: Props) {
  const { top } = useSafeAreaInsets();
  const [min, max] = FIXED_TOP_RANGE;
  const stay = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(Math.max(translateY.get(), min), max) }],
  }));
  return (
    <ABox pt={top} zIndex="z1" bg={BACKGROUND} style={stay}>
      {children}
    </ABox>
  );
}
