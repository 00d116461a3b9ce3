import type { ReactNode } from 'react';

import { useTransitionEndState } from './useTransitionEndState';

/** Holds heavy content back until its screen has opened, so that the movement stays smooth. */
export const TransitionEnd = ({ children }: { children?: ReactNode }) => (useTransitionEndState() ? children : null);
