import type { IconProps } from '../Glyph';
import { StrokedTab } from '../TabFigures';

export const ProfileRounded = (props: IconProps) => (
  <StrokedTab
    {...props}
    width={17}
    d="M4.6 5.1a3.9 3.9 0 1 1 7.8 0a3.9 3.9 0 1 1-7.8 0ZM1.2 20V18a4.9 4.9 0 0 1 4.9-4.9h4.8a4.9 4.9 0 0 1 4.9 4.9V20"
  />
);
