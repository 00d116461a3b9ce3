import { useNavigationFooterHeight } from 'core-hooks';
import type { Device } from 'core-theme';

import { Box, type BoxProps } from '../Box';

interface Props extends BoxProps {
  size?: keyof typeof Device.footer;
  /** Lies over the bottom of its parent. Otherwise it stands in the flow, below what comes before it. */
  isFloating?: boolean;
}

/** The bar of actions at the bottom of a screen, clear of what the phone reserves there. */
export function Footer({ size = 'small', isFloating = false, ...props }: Props) {
  const footer = useNavigationFooterHeight(size);
  const place = isFloating && { absolute: true, left: 0, right: 0, bottom: 0 };
  return <Box wide bg="surface.light" minH={footer.size} pb={footer.offset} {...place} {...props} />;
}
