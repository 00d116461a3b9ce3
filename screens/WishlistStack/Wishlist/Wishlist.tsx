/*
 * Shows the wishlist tab: the lists for a signed-in shopper, a panel that leads to signing in for
 * others. The plus in the bar and the panel for a first list open the same creation dialog, so its
 * state is held by the screen above both. Signing in or out swaps the body, and with it the
 * queries and effects that belong to it.
 */
import { gqlClient, useCustomerQuery } from 'core-api';
import {
  useAuthPrefetchQueries,
  useBoolean,
  useBottomTabHeight,
  useIsUserAuthenticated,
  useStackLogin,
  useTranslation,
  useUserWishlist,
} from 'core-hooks';
import { Box, Button, Center, InfoPanelError, Loaded, Screen, Skeleton, TopNavigation, WishlistManager } from 'core-ui';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

import { WishlistList } from './WishlistList';

/**
 * Three blocks in place of the rows while the customer loads.
 */
const Placeholder = () => (
  <Box gap="s1">
    {['first', 'second', 'third'].map((row) => (
      <Skeleton key={row} wide h={180} />
    ))}
  </Box>
);

/** Mounted for customers only: it asks for their record. */
function Lists({ onCreate }: { onCreate: () => void }) {
  // The query steers loading and failure through Loaded; the lists themselves are read from the
  // wishlist hook below. An empty or missing array leads to the panel for a first list.
  const query = useCustomerQuery(gqlClient);
  const [{ customerLists }] = useUserWishlist();
  return (
    <Loaded query={query} skeleton={<Placeholder />}>
      {() =>
        customerLists?.length ? <WishlistList data={customerLists} /> : <WishlistManager.First onCreate={onCreate} />
      }
    </Loaded>
  );
}

function SignInPanel() {
  const { t } = useTranslation();
  const { goSignIn } = useStackLogin();
  const prefetchForms = useAuthPrefetchQueries();
  // Fetches what the sign-in forms need before the button is pressed. A failure is only reported,
  // as the button works without it. The void keeps the promise from being returned to React, which
  // expects a cleanup function or nothing.
  useEffect(() => void prefetchForms().catch(Logger.sentry.captureException), [prefetchForms]);

  return (
    <Center flex={1}>
      <InfoPanelError type="disabled-wishlist">
        <Box pt="s32">
          <Button fullWidth={false} onPress={() => goSignIn({ source: 'wishlist' })}>
            {t('general.signIn')}
          </Button>
        </Box>
      </InfoPanelError>
    </Center>
  );
}

/** The shopper's own lists. */
export function Wishlist() {
  const { t } = useTranslation();
  const isSignedIn = useIsUserAuthenticated();
  // Used as a bottom margin, so that the tab bar doesn't cover the end of the list.
  const { height } = useBottomTabHeight();
  const [isCreating, setIsCreating] = useBoolean();
  return (
    <Screen
      title={t('bottomTab.wishlist')}
      textAlign="left"
      exit={false}
      accessoryRight={isSignedIn && <TopNavigation.Plus onPress={() => setIsCreating(true)} />}
    >
      <Box flex={1} bg="backgroundLight" mb={height}>
        {isSignedIn ? <Lists onCreate={() => setIsCreating(true)} /> : <SignInPanel />}
      </Box>
      {isSignedIn && (
        <WishlistManager isOpen={isCreating} onDismiss={() => setIsCreating(false)} type="create" closable />
      )}
    </Screen>
  );
}
