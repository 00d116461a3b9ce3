/*
 * Draws a small BETA badge, with a gradient behind the word while inactive and a border in the
 * primary colour while active.
 */
import { getColor, useTheme } from 'core-theme';

import { Center } from '../Center';
import { Gradient } from '../Gradient';
import { Text } from '../Text';

/**
 * The border keeps its width in both states and only turns transparent, so the badge doesn't
 * change size.
 */
export function Beta({ isActive = false }: { isActive?: boolean }) {
  const theme = useTheme();
  return (
    <Center py="s2" px="s12" borderWidth="s1" borderColor={isActive ? 'primary.base' : 'transparent'} overflow="hidden">
      {!isActive && <Gradient across colors={[getColor(theme, 'divider.light'), '#d7d7d7']} />}
      <Text fontSize="3xs" fontFamily="orvek" m={0}>
        BETA
      </Text>
    </Center>
  );
}
