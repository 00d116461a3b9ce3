import type { IconProps } from '../Glyph';
import { StrokedTab } from '../TabFigures';

export const WishlistRounded = (props: IconProps) => (
  <StrokedTab
    {...props}
    width={25}
    d="M12.5 3.22A5.79 5.79 0 0 1 21.00 11.09L12.5 19.59L3.99 11.09A5.79 5.79 0 0 1 12.5 3.22Z"
  />
);
