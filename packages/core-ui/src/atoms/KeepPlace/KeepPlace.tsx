import type { ReactNode } from 'react';

/** Around a long list: whoever comes back to its screen finds it at the same row. Phones see to that by themselves. */
export const KeepPlace = ({ children }: { children: ReactNode }) => children;
