import type { ActionSheetOptions, ActionSheetProviderRef } from '@expo/react-native-action-sheet';
import { getColor, useTheme } from 'core-theme';
import { createContext, type RefObject, use } from 'react';

/** What opens the sheets, as soon as it is there. */
export const ActionSheetContext = createContext<RefObject<ActionSheetProviderRef | null> | null>(null);

/** Opens a list of choices. The callback gets the position of the chosen one. */
export function useActionSheet(defaults: ActionSheetOptions) {
  const theme = useTheme();
  const sheets = use(ActionSheetContext);
  const options: ActionSheetOptions = {
    // Keeps readers of the screen, and the keyboard, out of what lies below.
    useModal: true,
    tintColor: getColor(theme, 'primary.base'),
    userInterfaceStyle: theme.dark ? 'dark' : 'light',
    ...defaults,
  };
  return (onChoose: (index?: number) => void) => sheets?.current?.showActionSheetWithOptions(options, onChoose);
}
