import { navigationReset, useParams } from 'core-hooks';
import { Routes } from 'core-routes';
import { getColor, useTheme } from 'core-theme';
import { Screen } from 'core-ui';

import { CheckoutPage } from './CheckoutPage';

/** The website's checkout, for country shops whose orders the app leaves to it. */
export function WebCart() {
  const { url, backgroundColor = 'background' } = useParams('WebCart');
  const theme = useTheme();
  return (
    <Screen exit="Close">
      <CheckoutPage
        url={url}
        backgroundColor={getColor(theme, backgroundColor)}
        // Nothing stays beneath: the cart there has been ordered.
        onOrdered={(params) => navigationReset({ index: 0, routes: [{ name: Routes.THANK_YOU, params }] })}
      />
    </Screen>
  );
}
