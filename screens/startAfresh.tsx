import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { DrawingErrors } from './DrawingErrors';

const SUBJECTS = [
  'productId',
  'categoryId',
  'brandId',
  'releaseId',
  'orderId',
  'id',
  'uuid',
  'eventName',
  'query',
  'placeSlug',
  'groupSlug',
  'addressId',
  'carrierId',
];

interface Props {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/**
 * Layout of every stack's screens. A link can lead to another product while one is open: the screen stays, what it holds
 * (the place in a list, a chosen size) does not. What goes wrong while a screen is drawn stays in it.
 */
export function startAfresh({ route, children }: Props) {
  const params = (route.params ?? {}) as Record<string, unknown>;
  return (
    <DrawingErrors key={SUBJECTS.map((name) => params[name] ?? '').join('/')} screen={route.name}>
      {children}
    </DrawingErrors>
  );
}

/** Layout of the product's screen, which turns from one product to another itself. */
export const keepScreen = ({ route, children }: Props) => <DrawingErrors screen={route.name}>{children}</DrawingErrors>;
