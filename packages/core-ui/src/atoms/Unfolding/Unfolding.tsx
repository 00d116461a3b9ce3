import { useLayout } from 'core-hooks';
import type { Color } from 'core-theme';
import type { ReactNode } from 'react';
import { useAnimatedStyle } from 'react-native-reanimated';

import { useUnfolding } from '../../styling/unfold';
import { ABox, Box } from '../Box';
import { Svg } from '../Svg';
import type { Fold } from './useFold';

/** A panel that unfolds below its header, as high as what is in it. The header's press runs the `toggle` of `useFold`. */
export function Unfolding({ isOpen, progress, children }: Fold & { children: ReactNode }) {
  const { height, onLayout } = useLayout();
  return (
    <ABox wide overflow="hidden" style={useUnfolding(height, progress)} aria-hidden={!isOpen}>
      {/* Out of the flow, or it would never be higher than the panel is. */}
      <Box absolute wide top={0} onLayout={onLayout}>
        {children}
      </Box>
    </ABox>
  );
}

/** For the end of the header: points down while the panel is closed, and up while it is open. */
Unfolding.Arrow = function Arrow({ progress, color }: Pick<Fold, 'progress'> & { color?: Color }) {
  const turn = useAnimatedStyle(() => ({ transform: [{ rotateZ: `${progress.get() * Math.PI}rad` }] }));
  return (
    // The chevron is drawn left of its icon's middle and would move sideways while it turns.
    <ABox pl={3.5} style={turn}>
      <Svg name="arrow-down" color={color} />
    </ABox>
  );
};
