import type { ReactNode } from 'react';

export const If = ({ isTrue, children }: { isTrue: unknown; children?: ReactNode }) => (isTrue ? children : null);
