import type { ComponentPropsWithRef } from 'react';
import type { Text } from 'react-native';

/** Nobody reads what is smaller. Something as long as an address of the web is broken then. */
export const SMALLEST = 0.6;

export interface WholeWordsProps extends ComponentPropsWithRef<typeof Text> {
  /** The size in which the text is drawn as long as its words have room. */
  fontSize: number;
}
