import { useIsFocused } from '@react-navigation/native';
import { Activity, type ReactNode } from 'react';

/**
 * Browsers take a covered screen out of their layout. A list that went on measuring itself there would find nothing and
 * return to its top, so it rests until it is seen again.
 */
export const KeepPlace = ({ children }: { children: ReactNode }) => (
  <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>
);
