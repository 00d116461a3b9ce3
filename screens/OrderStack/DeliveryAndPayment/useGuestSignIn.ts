import { useIsFocused } from '@react-navigation/native';
import { useIsUserAuthenticated, useParams, useStackCart, useStackLogin } from 'core-hooks';
import { useTransitionEndState } from 'core-ui';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Offers guests who come from the cart to sign in, once. Where an account is required, nobody goes on without one. */
export function useGuestSignIn() {
  const { goSignIn } = useStackLogin();
  const { goMyCart } = useStackCart();
  const { showAuth, isRegistrationRequired } = useParams('CartOrderDeliveryAndPayment');
  const isGuest = !useIsUserAuthenticated();
  const isFocused = useIsFocused();
  const hasOpened = useTransitionEndState();
  const wasOffered = useRef(false);

  const offer = useEffectEvent(() => {
    if (wasOffered.current) {
      if (isRegistrationRequired) goMyCart();
      return;
    }
    wasOffered.current = true;
    goSignIn({ isRegistrationRequired, source: 'cart' });
  });
  const isWanted = Boolean(showAuth) && isGuest && isFocused && hasOpened;
  useEffect(() => {
    if (isWanted) offer();
  }, [isWanted]);
}
