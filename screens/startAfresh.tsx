import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';

const SUBJECTS = ['productId', 'categoryId', 'brandId', 'releaseId', 'orderId', 'id', 'uuid', 'eventName', 'query'];

interface Props {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/**
 * Layout of a stack's screens. A link can lead to another product while one is open: the screen stays, what it holds
 * (the place in a list, a chosen size) does not.
 */
export function startAfresh({ route, children }: Props) {
  const params = (route.params ?? {}) as Record<string, unknown>;
  return <Fragment key={SUBJECTS.map((name) => params[name] ?? '').join('/')}>{children}</Fragment>;
}
