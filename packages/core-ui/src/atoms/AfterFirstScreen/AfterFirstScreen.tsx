import { useIsRestDrawn } from 'core-hooks';
import type { ReactNode } from 'react';

/** Draws its children once the app's first screen stands: what a shopper doesn't see there must not hold it up. */
export const AfterFirstScreen = ({ children }: { children: ReactNode }) => (useIsRestDrawn() ? children : null);
