import type { Color } from 'core-theme';

import { Box } from '../../atoms/Box';

interface Props {
  transparent?: boolean;
  divider?: boolean;
  bg?: Color;
}

export const TopNavigationSurface = ({ transparent, divider, bg = 'singletons.white' }: Props) => (
  <Box
    absolute
    inset={0}
    pointerEvents="none"
    bg={transparent ? 'transparent' : bg}
    {...(divider && { borderBottomWidth: 's1', borderBottomColor: 'divider.light' })}
  />
);
