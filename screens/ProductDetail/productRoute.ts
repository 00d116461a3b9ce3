import { keepScreen } from 'screens/startAfresh';
import { PUSH } from 'screens/transitions';

import { ProductDetail } from './ProductDetail';

/** How every stack opens the product's screen. */
export const productRoute = {
  getComponent: () => ProductDetail,
  layout: keepScreen,
  options: PUSH,
} as const;
