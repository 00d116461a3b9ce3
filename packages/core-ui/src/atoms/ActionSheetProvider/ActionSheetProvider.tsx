import { ActionSheetProvider as PlatformProvider } from '@expo/react-native-action-sheet';
import type { ReactElement } from 'react';

/** Action sheets open only below it. */
export const ActionSheetProvider = ({ children }: { children: ReactElement }) => (
  <PlatformProvider>{children}</PlatformProvider>
);
