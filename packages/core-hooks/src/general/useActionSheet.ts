import { type ActionSheetOptions, useActionSheet as usePlatformActionSheet } from '@expo/react-native-action-sheet';
import { getColor, useTheme } from 'core-theme';

/** Opens a list of choices. The callback gets the position of the chosen one. */
export function useActionSheet(defaults: ActionSheetOptions) {
  const theme = useTheme();
  const { showActionSheetWithOptions } = usePlatformActionSheet();
  const options: ActionSheetOptions = {
    tintColor: getColor(theme, 'primary.base'),
    userInterfaceStyle: theme.dark ? 'dark' : 'light',
    ...defaults,
  };
  return (onChoose: (index?: number) => void) => showActionSheetWithOptions(options, onChoose);
}
