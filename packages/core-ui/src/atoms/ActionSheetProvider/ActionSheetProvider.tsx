import { type ActionSheetProviderRef, ActionSheetProvider as ActionSheets } from '@expo/react-native-action-sheet';
import { ActionSheetContext } from 'core-hooks';
import { Fragment, type ReactNode, type RefObject, useRef } from 'react';

import { AfterFirstScreen } from '../AfterFirstScreen';
import { Box } from '../Box';

/** A component of its own: the package's code runs when it is drawn, and not when somebody names it. */
const Sheets = ({ opener }: { opener: RefObject<ActionSheetProviderRef | null> }) => (
  <Box absolute>
    <ActionSheets ref={opener}>
      <Fragment />
    </ActionSheets>
  </Box>
);

/** Action sheets open only below it. They stand beside the app, which doesn't wait for them to start. */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const opener = useRef<ActionSheetProviderRef>(null);
  return (
    <ActionSheetContext value={opener}>
      {children}
      <AfterFirstScreen>
        <Sheets opener={opener} />
      </AfterFirstScreen>
    </ActionSheetContext>
  );
}
