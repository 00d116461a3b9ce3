import {
  type ActionSheetOptions,
  type ActionSheetProviderRef,
  ActionSheetProvider as ActionSheets,
} from '@expo/react-native-action-sheet';
import { ActionSheetContext } from 'core-hooks';
import { Device } from 'core-theme';
import { Fragment, type ReactNode, type RefObject, useRef, useState } from 'react';
import { ActionSheetIOS } from 'react-native';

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

/**
 * The package opens sheets and can't be told to close one. An iPhone's own can; elsewhere a fresh host takes the place of
 * the one that shows it.
 */
function useSheets() {
  const opener = useRef<ActionSheetProviderRef>(null);
  const shown = useRef<ActionSheetOptions>(null);
  const [host, setHost] = useState(0);
  const [sheets] = useState(() => ({
    open: (options: ActionSheetOptions, onChoose: (index?: number) => void) => {
      const own = { ...options };
      shown.current = own;
      opener.current?.showActionSheetWithOptions(own, (index) => {
        shown.current = null;
        // The package opens no other sheet before it knows that this one has gone.
        setTimeout(() => onChoose(index));
      });
      return () => {
        if (shown.current !== own) return;
        if (Device.isApple) ActionSheetIOS.dismissActionSheet();
        else setHost((last) => last + 1);
        // The former host still hears the phone's back button, and takes the press while there is something to cancel.
        own.cancelButtonIndex = undefined;
        shown.current = null;
      };
    },
  }));
  return { sheets, opener, host };
}

/** Action sheets open only below it. They stand beside the app, which doesn't wait for them to start. */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const { sheets, opener, host } = useSheets();
  return (
    <ActionSheetContext value={sheets}>
      {children}
      <AfterFirstScreen>
        <Sheets key={host} opener={opener} />
      </AfterFirstScreen>
    </ActionSheetContext>
  );
}
