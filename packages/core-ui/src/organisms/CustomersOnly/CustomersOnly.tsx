import { goFlow, useAppNavigation, useIsUserAuthenticated, useTranslation } from 'core-hooks';
import type { AuthParams } from 'core-navigation';
import { Routes } from 'core-routes';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { Button } from '../../atoms/Button';
import { Center } from '../../atoms/Center';

interface Props extends Pick<AuthParams, 'source' | 'redirect'> {
  children: ReactNode;
}

/** For screens that are about the customer. Guests whom a link brings there are asked to sign in. */
export function CustomersOnly({ source, redirect, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isSignedIn = useIsUserAuthenticated();

  const signIn = () =>
    goFlow(navigation, Routes.LOGIN, { name: Routes.AUTH, params: { source, redirect, type: 'SignIn' } });
  const askGuest = useEffectEvent(() => {
    if (!isSignedIn) signIn();
  });
  useEffect(() => askGuest(), []);

  if (isSignedIn) return children;
  return (
    <Center flex={1}>
      <Button fullWidth={false} onPress={signIn}>
        {t('general.signIn')}
      </Button>
    </Center>
  );
}
