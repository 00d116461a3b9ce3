import type { ComponentPropsWithRef } from 'react';
import type { Text } from 'react-native';

export interface WholeWordsProps extends ComponentPropsWithRef<typeof Text> {
  /** The size in which the text is drawn as long as its words have room. */
  fontSize: number;
}
