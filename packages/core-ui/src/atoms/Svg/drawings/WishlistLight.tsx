import type { IconProps } from '../Glyph';
import { KeylineTab } from '../TabFigures';

export const WishlistLight = (props: IconProps) => (
  <KeylineTab
    {...props}
    d="M19.38 13.63 11.7 21.3a1 1 0 0 1-1.42 0l-7.67-7.67-.05-.06A6.23 6.23 0 0 1 11 4.51a6.23 6.23 0 0 1 8.43 9.06zM4.07 12.24 11 19.18l6.93-6.93a4.23 4.23 0 0 0-6.22-5.71 1 1 0 0 1-1.42 0 4.23 4.23 0 0 0-6.22 5.7"
  />
);
