import { PortalProvider } from '@gorhom/portal';
import type { ReactNode } from 'react';

/** The place above the rest of the tree where components further down can draw. */
export const Portal = ({ children }: { children: ReactNode }) => <PortalProvider>{children}</PortalProvider>;
