import type { IconProps } from '../Glyph';
import { KeylineTab } from '../TabFigures';

export const CartLight = (props: IconProps) => (
  <KeylineTab
    {...props}
    d="M6.25 6.5V6a4.75 4.75 0 0 1 9.5 0v.5h3.35a1 1 0 0 1 1 .93l.9 12.1a2.87 2.87 0 0 1-2.9 2.97H3.9A2.87 2.87 0 0 1 1 19.53l.9-12.1a1 1 0 0 1 1-.93zm0 2H3.83L3 19.63a.9.9 0 0 0 .9.87h14.2a.9.9 0 0 0 .9-.87L18.17 8.5h-2.42v1.6a1 1 0 0 1-2 0V8.5h-5.5v1.6a1 1 0 0 1-2 0zm7.5-2V6a2.75 2.75 0 0 0-5.5 0v.5z"
  />
);
