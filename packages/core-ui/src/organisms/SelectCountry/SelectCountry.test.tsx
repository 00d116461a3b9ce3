/*
 * Runs the country list against the real stores, with only the server's answers, the logs and
 * single failures faked. `show` sets the answer, renders the list and waits until it has loaded;
 * the cases then look at the user store, the logs and `onChange`. The last case calls `switchShop`
 * directly, since the list passes no `prepare`.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { gqlClient, QueryClient, queryClient } from 'core-api';
import { Routes } from 'core-routes';
import { addFilter, useAppsflyerStore, useFiltersStore, useGiftGuideStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { i18n } from 'locales';

import { SelectCountry } from './SelectCountry';
import { switchShop } from './switchShop';

const germany = {
  countryName: 'Deutschland',
  currency: 'EUR',
  id: '2',
  language: 'de',
  name: 'Deutschland',
  site: 'trovana-de',
  url: 'https://shop.example/de/',
};
/**
 * Shares its address with the German shop, which is why the move to France below still expects
 * `germany.url`.
 */
const france = { ...germany, id: '7', name: 'France', countryName: 'France', language: 'fr' };
/**
 * Taken before any case has chosen a shop, and put back before each one.
 */
const noShop = useUserStore.getState();
/**
 * The setup makes one choice in each store, so 2 means that all were kept and 0 that all were
 * forgotten.
 */
const countChoices = () =>
  useFiltersStore.getState().Home.filtersMap.size + useGiftGuideStore.getState().tempFilters.length;

const onChange = jest.fn();
const warn = jest.spyOn(Logger, 'warn').mockImplementation();
const report = jest.spyOn(Logger.sentry, 'captureMessage').mockImplementation();
const request = jest.spyOn(gqlClient, 'request');

function show(...availableShops: { suggested?: boolean; shop: Partial<typeof germany> | null }[]) {
  request.mockResolvedValue({ availableShops });
  render(
    <QueryClient>
      <SelectCountry location={Routes.CHANGE_SHOP} onChange={onChange} />
    </QueryClient>,
  );
  // A row ends in its currency and an empty list says that there are no results, so either text
  // shows that loading is over.
  return screen.findAllByText(/\(EUR\)|No Results/);
}

beforeEach(async () => {
  await i18n.changeLanguage('en');
  jest.clearAllMocks();
  // An answer cached by an earlier case could otherwise stand in for the new one.
  queryClient.clear();
  useUserStore.setState(noShop);
  addFilter(useFiltersStore.getState().Home.dispatch, { filterKey: 'price', filter: { value: '100' } });
  useGiftGuideStore.getState().setFilter({ id: '100', type: 'BUDGET' });
});
afterAll(() => queryClient.clear());

it('opens the one suggested shop for someone who has none', async () => {
  await show({ suggested: true, shop: germany }, { shop: france });
  expect(useUserStore.getState()).toMatchObject({ id: '2', shopUrl: 'https://shop.example/de/graphql/' });
});

it('leaves someone alone who has been shopping without a shop of their own', async () => {
  useUserStore.setState({ introductionSeen: true });
  await show({ suggested: true, shop: germany });
  expect(useUserStore.getState().id).toBeNull();
});

it.each([
  ['two suggestions', [{ suggested: true, shop: germany }], warn, 'More than one suggested shop found'],
  ['a suggestion without a shop', [{ suggested: true, shop: null }], warn, 'No suggested shop found'],
])('leaves the choice open with %s', async (_, offers, log, message) => {
  // France is added as a suggestion to both cases. The first then has two good ones, and the
  // second has an empty one ahead of a good one, which isn't adopted either.
  await show(...offers, { suggested: true, shop: france });
  expect(log.mock.calls).toEqual([[message]]);
  expect(useUserStore.getState().id).toBeNull();
});

it('neither suggests nor lists a shop that lacks something', async () => {
  // One missing text field is enough: `isValidShop` wants a string in all six.
  await show({ suggested: true, shop: { ...germany, site: undefined } }, { shop: france });
  expect(report.mock.calls).toEqual([['Shop is not valid']]);
  expect(screen.queryByText('Deutschland (EUR)')).toBeNull();
});

it('says that there are no shops, and asks again', async () => {
  await show();
  // Set before the press, so that the second request finds the shop that the first one lacked.
  request.mockResolvedValue({ availableShops: [{ shop: france }] });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('France (EUR)');
});

it('moves to the pressed shop, and leaves the chosen one alone', async () => {
  useUserStore.setState({ id: '2', hasSelectedCountry: true });
  useAppsflyerStore.setState({ params: { deep_link_sub10: 'click' }, version: 3 });
  // The language change fails once, and the move has to be completed all the same.
  jest.spyOn(i18n, 'changeLanguage').mockRejectedValueOnce(new Error('no such table'));
  await show({ suggested: true, shop: germany }, { shop: france });
  // Germany is the chosen shop already, so this press must do nothing. The single call of
  // `onChange` below shows it.
  fireEvent.press(screen.getByTestId('shop-Deutschland-ID'));
  fireEvent.press(screen.getByTestId('shop-France-ID'));
  await waitFor(() => expect(onChange.mock.calls).toEqual([[{ language: 'fr', shopId: '7' }]]));
  expect(useUserStore.getState()).toMatchObject({
    id: '7',
    publicShopUrl: germany.url,
    hasSelectedCountry: false,
  });
  expect(countChoices()).toBe(0);
  // The move raises the version from 3 to 4, and the cookie below carries the new number.
  expect(useAppsflyerStore.getState().version).toBe(4);
  expect(__services.calls).toContainEqual({
    name: 'cookies.set',
    args: [germany.url, expect.objectContaining({ name: 'cjeventServer', value: 'click', version: '4' })],
  });
});

it('stays in the old shop when the new one can’t take the cart', async () => {
  useUserStore.setState({ id: '2', shopUrl: 'https://shop.example/de/graphql/' });
  // The message holds the shop id at the moment of the call. `No cart at 7` therefore proves that
  // the app was in the new shop while `prepare` ran.
  const takeCart = () => Promise.reject(new Error(`No cart at ${useUserStore.getState().id}`));
  await expect(switchShop(france, undefined, takeCart)).rejects.toThrow('No cart at 7');
  expect(useUserStore.getState()).toMatchObject({ id: '2', shopUrl: 'https://shop.example/de/graphql/' });
  // Language and filters are touched only after `prepare` has succeeded, so both are as the setup
  // left them.
  expect(i18n.language).toBe('en');
  expect(countChoices()).toBe(2);
});
