import { Device } from 'core-theme';
import type { ReactNode } from 'react';

import { LazyActivityIndicator } from '../LazyActivityIndicator';
import { LazySkeleton } from '../LazySkeleton';

interface Props {
  isLoading: boolean;
  /** In the shape of what will come. */
  children: ReactNode;
}

/** Lies over a list until it is there: its shape on Apple's phones, a spinner on the others. */
export const LazyPlaceholder = ({ isLoading, children }: Props) =>
  Device.isApple ? (
    <LazySkeleton isLoading={isLoading}>{children}</LazySkeleton>
  ) : (
    <LazyActivityIndicator isLoading={isLoading} />
  );
