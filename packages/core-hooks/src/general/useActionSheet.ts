import { type ActionSheetOptions, useActionSheet as usePlatformActionSheet } from '@expo/react-native-action-sheet';
import { getColor, typography, useTheme } from 'core-theme';

const typeface = { fontFamily: typography.fontWeights.neue.regular };

/** Opens a list of choices. The callback gets the position of the chosen one. */
export function useActionSheet(defaults: ActionSheetOptions) {
  const theme = useTheme();
  const { showActionSheetWithOptions } = usePlatformActionSheet();
  const options: ActionSheetOptions = {
    tintColor: getColor(theme, 'primary.base'),
    userInterfaceStyle: theme.dark ? 'dark' : 'light',
    // Apple's own sheet keeps to the system's typeface.
    textStyle: typeface,
    titleTextStyle: typeface,
    messageTextStyle: typeface,
    ...defaults,
  };
  return (onChoose: (index?: number) => void) => showActionSheetWithOptions(options, onChoose);
}
