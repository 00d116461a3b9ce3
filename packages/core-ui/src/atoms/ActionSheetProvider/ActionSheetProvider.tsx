import { type ActionSheetProviderRef, ActionSheetProvider as Sheets } from '@expo/react-native-action-sheet';
import { ActionSheetContext } from 'core-hooks';
import { Fragment, type ReactNode, useRef } from 'react';

import { AfterFirstScreen } from '../AfterFirstScreen';
import { Box } from '../Box';

/** Action sheets open only below it. They stand beside the app, which doesn't wait for them to start. */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const sheets = useRef<ActionSheetProviderRef>(null);
  return (
    <ActionSheetContext value={sheets}>
      {children}
      <AfterFirstScreen>
        <Box absolute>
          <Sheets ref={sheets}>
            <Fragment />
          </Sheets>
        </Box>
      </AfterFirstScreen>
    </ActionSheetContext>
  );
}
