import type { ReactNode } from 'react';
import { FadeOut } from 'react-native-reanimated';

import { ABox } from '../Box';

/** Covers its parent while that loads, and fades away. */
export const FadeLoading = ({ isLoading, children }: { isLoading: boolean; children?: ReactNode }) =>
  isLoading ? (
    <ABox absolute inset={0} zIndex="z10" bg="background" exiting={FadeOut}>
      {children}
    </ABox>
  ) : null;
