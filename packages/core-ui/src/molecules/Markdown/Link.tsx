/*
 * Draws a link inside Markdown text and decides on press where it leads. A web address is pushed
 * onto the navigation as the `url` of the web route; anything else is reported to Sentry and opens
 * nothing. The check runs at the press, so both kinds look alike in the text.
 */
import { push, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { isWebAddress, Logger } from 'core-utils';
import type { ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';

import { useTextLink } from '../../styling/useTextLink';

interface Props {
  href: string;
  style?: TextStyle;
  children: ReactNode;
}

/** Opens in the app's own web view. */
export function Link({ href, style, children }: Props) {
  const navigation = useAppNavigation();
  const open = () => {
    if (isWebAddress(href)) push(navigation, Routes.WEB, { url: href });
    else Logger.sentry.captureMessage(`Markdown - not a web address: ${href}`);
  };
  return (
    <Text style={style} {...useTextLink(open)}>
      {children}
    </Text>
  );
}
