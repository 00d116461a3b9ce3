import type { IconProps } from '../Glyph';
import { StrokedTab } from '../TabFigures';

export const CartRounded = (props: IconProps) => (
  <StrokedTab
    {...props}
    width={17}
    d="M1.2 6.4H15.8V16a4 4 0 0 1-4 4H5.2a4 4 0 0 1-4-4ZM5 9.4V4.6a3.5 3.5 0 0 1 7 0V9.4"
  />
);
