import type { IconProps } from '../Glyph';
import { KeylineTab } from '../TabFigures';

export const ProfileLight = (props: IconProps) => (
  <KeylineTab
    {...props}
    d="M5.9 6.3a5.1 5.1 0 1 1 1.5 3.6 4.91 4.91 0 0 1-1.5-3.6m2 0a3.1 3.1 0 1 0 .9-2.2 2.99 2.99 0 0 0-.9 2.2M1.6 21.6v-.9a6.36 6.36 0 0 1 1.93-4.67A6.36 6.36 0 0 1 8.2 14.1h5.6a6.36 6.36 0 0 1 4.67 1.93 6.36 6.36 0 0 1 1.93 4.67v.9a1 1 0 0 1-1 1H2.6a1 1 0 0 1-1-1m12.2-5.5H8.2a4.6 4.6 0 0 0-4.6 4.5h14.8a4.6 4.6 0 0 0-4.6-4.5"
  />
);
