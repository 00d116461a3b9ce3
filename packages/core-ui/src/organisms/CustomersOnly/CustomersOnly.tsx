import { useIsUserAuthenticated, useStackLogin, useTranslation } from 'core-hooks';
import type { AuthParams } from 'core-navigation';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { Button } from '../../atoms/Button';
import { Center } from '../../atoms/Center';
import { Screen } from '../Screen';

interface Props extends Pick<AuthParams, 'source' | 'redirect'> {
  /** Of the bar that guests get, where the screen's own is among what only customers see. */
  title?: string;
  children: ReactNode;
}

/** For screens that are about the customer. Guests whom a link brings there are asked to sign in. */
export function CustomersOnly({ title, source, redirect, children }: Props) {
  const { t } = useTranslation();
  const { goSignIn } = useStackLogin();
  const isSignedIn = useIsUserAuthenticated();

  const signIn = () => goSignIn({ source, redirect });
  const askGuest = useEffectEvent(() => {
    if (!isSignedIn) signIn();
  });
  useEffect(() => askGuest(), []);

  if (isSignedIn) return children;
  const invitation = (
    <Center flex={1}>
      <Button fullWidth={false} onPress={signIn}>
        {t('general.signIn')}
      </Button>
    </Center>
  );
  return title ? <Screen title={title}>{invitation}</Screen> : invitation;
}
