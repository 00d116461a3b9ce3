import { Device } from 'core-theme';
import { keepScreen } from 'screens/startAfresh';

import { ProductDetail } from './ProductDetail';

/** How every stack opens the product's screen. */
export const productRoute = {
  getComponent: () => ProductDetail,
  layout: keepScreen,
  options: { animation: Device.isApple ? 'default' : 'fade' },
} as const;
