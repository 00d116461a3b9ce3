import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { View } from 'react-native';

import { Box } from '../../../atoms/Box';
import { useReveal } from '../FormScrollView';

interface Props {
  fieldRef: Ref<{ focus: () => void }>;
  children: ReactNode;
}

/** Forms put the focus on their first wrong field. One that takes no typing comes into view instead. */
export function FocusTarget({ fieldRef, children }: Props) {
  const box = useRef<View>(null);
  const reveal = useReveal();
  useImperativeHandle(fieldRef, () => ({ focus: () => reveal(box.current) }));
  return (
    <Box ref={box} wide collapsable={false}>
      {children}
    </Box>
  );
}
