import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { gqlClient, queryClient, useCheckoutQuery } from 'core-api';
import { navigationRefGlobal } from 'core-hooks';
import { wait } from 'core-utils';

import { renderScreen } from '../../sample-shop/renderScreen';
import { CountrySelect } from './CountrySelect';

const shopId = {
  id: '17',
  name: 'Österreich',
  url: 'https://shop.example/at/',
  site: 'trovana-at',
  currency: 'EUR',
  language: 'en',
};
const extensions = { code: 'SHOP_REDIRECT', cart: { id: '1', token: 'T' }, redirect: { shopId, title: null } };
const hasOwnShop = Object.assign(new Error(), { response: { errors: [{ message: 'No', extensions }] } });

const request = jest.spyOn(gqlClient, 'request');
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
async function open() {
  renderScreen(CountrySelect, undefined, ['Elsewhere']);
  // The list measures its rows.
  await act(() => wait(0));
}
const isAsked = () => screen.queryByText(/now has its own localized store/) !== null;
const leave = () => act(async () => navigationRefGlobal.dispatch(StackActions.push('Elsewhere')));
const comeBack = () => act(async () => navigationRefGlobal.goBack());

/** Holds the shop's next refusal back until the test gives it. */
function hold(error: Error) {
  let refuse = () => {};
  request.mockReturnValueOnce(new Promise<never>((_, reject) => (refuse = () => reject(error))));
  return () =>
    act(async () => {
      refuse();
      await wait(0);
    });
}

beforeEach(() => {
  request.mockReset().mockResolvedValue({} as never);
  const countries = [{ isoCode: 'AT', name: 'Österreich' }];
  queryClient.setQueryData(useCheckoutQuery.getKey(), { checkout: { countries } });
});
afterEach(() => queryClient.clear());

it('nobody who has left the countries is asked about one when they return', async () => {
  await open();
  const answer = hold(hasOwnShop);
  await press('Österreich');
  await leave();
  await answer();
  await comeBack();
  expect(isAsked()).toBe(false);

  request.mockRejectedValueOnce(hasOwnShop);
  await press('Österreich');
  expect(isAsked()).toBe(true);
  screen.unmount();
  await open();
  expect(isAsked()).toBe(false);
});

it('asks again after the cart could not be moved and another page came meanwhile', async () => {
  await open();
  request.mockRejectedValueOnce(hasOwnShop);
  await press('Österreich');
  const fail = hold(new Error('No'));
  await press('Continue');
  await leave();
  await fail();
  await comeBack();
  expect(isAsked()).toBe(false);
  request.mockRejectedValueOnce(hasOwnShop);
  await press('Österreich');
  expect(isAsked()).toBe(true);
});
