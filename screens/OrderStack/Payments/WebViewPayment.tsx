import { useParams, useStackCart } from 'core-hooks';
import { getColor, useTheme } from 'core-theme';
import { CheckoutPage } from 'screens/WebCart/CheckoutPage';

/** Pays on the shop's website, and at the bank behind it. */
export function WebViewPayment({ webviewLink }: { webviewLink: string }) {
  const { isNew } = useParams('CartOrderPayments');
  const { goThankYou } = useStackCart();
  return (
    <CheckoutPage
      url={webviewLink}
      backgroundColor={getColor(useTheme(), 'background')}
      canLeave={!isNew}
      onOrdered={goThankYou}
    />
  );
}
