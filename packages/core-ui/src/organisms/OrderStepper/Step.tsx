import type { Color } from 'core-theme';
import { ZoomIn } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { GlyphIcon, type GlyphName } from '../../atoms/GlyphIcon';
import { ICON_DELAY, ICON_DURATION, ICON_SIZE, PROGRESS_DURATION, STEP_SIZE } from './constants';

const ICONS: { name: GlyphName; size: number }[] = [
  { name: 'shopping-bag', size: ICON_SIZE },
  { name: 'shipping-fast', size: ICON_SIZE },
  { name: 'store', size: ICON_SIZE },
  { name: 'home', size: 18 },
];

interface Props {
  index: number;
  isActive: boolean;
}

function Circle({ index, bg, border, color }: { index: number; bg: Color; border: Color; color: Color }) {
  const icon = ICONS[index];
  return (
    <Center w={STEP_SIZE} h={STEP_SIZE} borderRadius="r16" bg={bg} borderWidth="s1" borderColor={border}>
      {icon && <GlyphIcon {...icon} color={color} />}
    </Center>
  );
}

export const Step = ({ index, isActive }: Props) => (
  <Box zIndex="z10">
    <Circle index={index} bg="secondary.base:o25" border="transparent" color="inputBorder" />
    {isActive && (
      <ABox
        absolute
        inset={0}
        entering={ZoomIn.duration(ICON_DURATION)
          .springify()
          .delay((index + 1) * ICON_DELAY + index * PROGRESS_DURATION)}
      >
        <Circle index={index} bg="surface.light" border="primary.base" color="primary.base" />
      </ABox>
    )}
  </Box>
);
