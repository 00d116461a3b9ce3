import { processColor } from 'react-native';

import { Box } from '../../atoms/Box';
import { Gradient } from '../../atoms/Gradient';

/** Red, green and blue of a colour's English name or notation, as one number. "Transparent" has none of them. */
function parseColor(name: string) {
  const color = processColor(name.toLowerCase());
  return typeof color === 'number' && color !== 0 ? color & 0xffffff : undefined;
}

const WHITE = 0xffffff;

/** The swatch beside a colour's name. A name that is no colour has none. */
export function ColorSquare({ colorName }: { colorName: string }) {
  if (colorName === 'Multicolour') {
    return (
      <Box w="s30" h="s30" borderRadius="r8" overflow="hidden">
        <Gradient across colors={['#F00', '#FFB800', '#54BF00']} locations={[0, 0.4948, 1]} />
      </Box>
    );
  }
  const color = parseColor(colorName);
  if (color === undefined) return null;
  return (
    <Box
      w="s30"
      h="s30"
      borderRadius="r8"
      bg={`#${color.toString(16).padStart(6, '0')}`}
      borderWidth="s1"
      borderColor={color === WHITE ? 'primary.base' : 'background'}
    />
  );
}
