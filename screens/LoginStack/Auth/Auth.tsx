/*
 * Puts sign-in and registration side by side as two tabs under one title. The route's params
 * decide which tab opens first, whether the notice about required registration appears, and how a
 * guest may get out. The tabs read the same params by themselves, so nothing is passed to them
 * from here.
 */
import { byBrand } from 'core-config';
import { useParams, useSafeGoBack, useStackCart, useTranslation } from 'core-hooks';
import { Divider, Screen, TabViewTabBar, TopNavigation, testID, Warning } from 'core-ui';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { SceneMap, TabView } from 'react-native-tab-view';

import { Login } from './Login';
import { Registration } from './Registration';

/**
 * Built once outside the component: a new scene map on each render would remount both tabs and
 * lose what was typed. Its keys must match those in routes.
 */
const renderScene = SceneMap({ signIn: Login, registration: Registration });

/** Where every action that needs an account sends its guests. */
export function Auth() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { type, source, isRegistrationRequired = false } = useParams('Auth');
  const goBack = useSafeGoBack();
  const { goMyCart } = useStackCart();
  // Only 'Register' opens the second tab; any other type, or none, opens the sign-in. Read on the
  // first render alone, so later changes of the param don't move the tabs.
  const [index, setIndex] = useState(type === 'Register' ? 1 : 0);
  const [routes] = useState(() => [
    { key: 'signIn', title: t('general.signIn') },
    { key: 'registration', title: t('general.register') },
  ]);

  const isFromCart = source === 'cart';
  // From the cart a guest may skip, unless registration is required: source 'cart' with
  // isRegistrationRequired true gives no skip button, though exit still leads to the cart.
  const canSkip = isFromCart && !isRegistrationRequired;
  return (
    <Screen
      title={t(byBrand({ trovana: 'general.trvnAccount', lumisse: 'general.lumisseAccount' }))}
      // Greek and Bulgarian leave no room for both texts on a small phone.
      titleFontSize={canSkip ? 'xs' : 'sm'}
      restrictTitleWidth={canSkip}
      onExit={isFromCart ? goMyCart : undefined}
      accessoryRight={
        canSkip && (
          <TopNavigation.TextAction onPress={goBack} testID={testID.auth.skip}>
            {t('general.skip')}
          </TopNavigation.TextAction>
        )
      }
    >
      {isRegistrationRequired && (
        <>
          <Warning type="info" message={t('screens.auth.registrationRequired.title')} />
          <Divider />
        </>
      )}
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={renderScene}
        renderTabBar={TabViewTabBar}
        initialLayout={{ width }}
        swipeEnabled={false}
        lazy
      />
    </Screen>
  );
}
