import { useNavigation } from '@react-navigation/native';
import { Routes } from 'core-routes';
import { isWebAddress, Logger } from 'core-utils';
import type { ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';

interface Props {
  href: string;
  style?: TextStyle;
  children: ReactNode;
}

/** Opens in the app's own web view. */
export function Link({ href, style, children }: Props) {
  const { navigate } = useNavigation<{ navigate: (screen: string, params: object) => void }>();
  const open = () => {
    if (isWebAddress(href)) navigate(Routes.WEB, { url: href });
    else Logger.sentry.captureMessage(`Markdown - not a web address: ${href}`);
  };
  return (
    <Text style={style} onPress={open} accessibilityRole="link">
      {children}
    </Text>
  );
}
