import type { ReactNode } from 'react';

import { Center } from '../Center';
import { PressableOpacity, type PressableOpacityProps } from '../PressableOpacity';

interface Props extends Omit<PressableOpacityProps, 'children'> {
  children?: ReactNode;
}

/** A round button that floats over a screen. */
export const FAB = ({ children, ...props }: Props) => (
  <PressableOpacity {...props}>
    <Center w="s64" h="s64" borderRadius="r50" bg="backgroundLight">
      {children}
    </Center>
  </PressableOpacity>
);
