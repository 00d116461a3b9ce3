import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { gqlClient, LoginUserDocument, requestMiddleware, responseMiddleware } from 'core-api';
import type { AuthRedirect } from 'core-navigation';
import { AuthRedirectType, Routes } from 'core-routes';
import { productStore, useAlertsStore, useSaveMyBrandsStore, useSaveMySizesStore, useUserStore } from 'core-stores';

import { visitShop } from '../../../../sample-shop/visitShop';
import { createSavedBrands, createSavedSizes } from './savedChoices';
import { useAuthRedirect } from './useAuthRedirect';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const TARGETS = [Routes.STOCK_ALERT, Routes.SAVE_MY_BRANDS, Routes.SAVE_MY_SIZES];

let follow: ReturnType<typeof useAuthRedirect>;
function SignIn() {
  follow = useAuthRedirect();
  return null;
}

const shop = visitShop();
beforeAll(async () => {
  Object.assign(gqlClient.requestConfig, { requestMiddleware, responseMiddleware });
  await gqlClient.request(LoginUserDocument, { input: { email: 'alex@example.com', password: 'sneakers' } });
});

async function redirect(target: AuthRedirect) {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name={Routes.LOGIN} component={SignIn} />
        {TARGETS.map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => follow(target));
  return navigation.getCurrentRoute();
}

it('opens the editors with what the customer has saved', async () => {
  const { SAVE_MY_SIZES, SAVE_MY_BRANDS } = AuthRedirectType;
  expect(await redirect({ type: SAVE_MY_SIZES, stack: 'Shopping' })).toMatchObject({
    name: Routes.SAVE_MY_SIZES,
    params: { screen: Routes.SAVE_MY_SIZES_CATEGORIES, params: { stack: 'Shopping' } },
  });
  expect([...useSaveMySizesStore.getState().sizes.values()].map(({ value }) => value)).toEqual(['42', 'M']);

  expect(await redirect({ type: SAVE_MY_BRANDS, stack: 'Home' })).toMatchObject({
    name: Routes.SAVE_MY_BRANDS,
    params: { stack: 'Home' },
  });
  expect(useSaveMyBrandsStore.getState().brands.size).toBe(2);
});

it('says why an editor stays closed when the customer cannot be read', async () => {
  const failure = { operation: 'customer', errors: [{ message: 'The shop is being tidied' }], times: 1 };
  await fetch(`${shop.address}/control`, { method: 'POST', body: JSON.stringify(failure) });
  expect(await redirect({ type: AuthRedirectType.SAVE_MY_BRANDS, stack: 'Home' })).toMatchObject({
    name: Routes.LOGIN,
  });
  expect(useAlertsStore.getState().alerts).toMatchObject([{ message: 'The shop is being tidied' }]);
});

it('opens the stock alert with the size that was picked, or with none', async () => {
  const type = AuthRedirectType.STOCK_ALERT;
  const payload = { id: '7', name: '42', sizeId: '3', tabName: 'EU' };
  expect(await redirect({ type, productId: '12', payload })).toMatchObject({ params: { productId: '12' } });
  expect(productStore.getState().StockAlert).toMatchObject({ selectedSizeId: '7', selectedSizeName: '42' });
  expect(await redirect({ type, productId: '12' })).toMatchObject({ name: Routes.STOCK_ALERT });
  expect(productStore.getState().StockAlert.selectedSizeId).toBeNull();
});

it('ends the first run', async () => {
  await redirect({ type: AuthRedirectType.HOME });
  expect(useUserStore.getState().introductionSeen).toBe(true);
});

it('leaves out what a record lacks', () => {
  const size = { name: 'EU', type: 'footwear', value: '42' };
  expect([...createSavedSizes([size, { ...size, value: null }]).values()]).toEqual([size]);
  expect(createSavedSizes(null).size).toBe(0);
  expect([...createSavedBrands(['12', '', '40']).values()]).toEqual([
    { id: '12', name: '0' },
    { id: '40', name: '1' },
  ]);
});
