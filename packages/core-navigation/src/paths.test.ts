import { config, STACK_NAMES, type StackName } from 'core-routes';

import { createStackPath, findTarget, getActionFromState, getPathFromState, getStateFromPath } from './paths';

const open = (path: string) => findTarget(getStateFromPath(path));

describe('links of the server', () => {
  const LINKS: [link: string, homeScreen: string, params: object][] = [
    ['category/5', 'TrovanaListingCategory', { categoryId: '5' }],
    ['brand/7', 'TrovanaListingBrand', { brandId: '7' }],
    ['shopping/category/5', 'ShoppingListingCategory', { categoryId: '5', stack: 'Shopping' }],
    ['product/detail/9', 'TrovanaProductDetail', { productId: '9' }],
    ['outfit/detail/3', 'TrovanaOutfitDetail', { id: '3' }],
    ['outfit/listing', 'TrovanaListingOutfits', {}],
    ['home/gift-guide/xmas', 'TrovanaGiftGuide', { eventName: 'xmas' }],
    ['trending/berlin/men', 'Trending', { placeSlug: 'berlin', groupSlug: 'men' }],
    ['brands', 'TrovanaManufacturers', {}],
    ['home/inspiration', 'TrovanaInspiration', {}],
    ['gifts', 'TipsForGifts', {}],
    ['releases', 'Releases', {}],
    ['release/detail/8', 'ReleaseDetail', { releaseId: '8' }],
    ['club', 'Benefits', {}],
    ['cart', 'MyCartDetail', {}],
    ['profile', 'Account', {}],
    ['home', 'Trovana', {}],
    ['auth?type=Register', 'Auth', { type: 'Register' }],
  ];
  const OWN_SCREENS: Record<string, Partial<Record<StackName, string>>> = {
    'category/5': { Shopping: 'ShoppingListingCategory', ShoppingSearch: 'ShoppingListingCategory' },
    'brand/7': { Shopping: 'ShoppingListingBrand', ShoppingSearch: 'ShoppingListingBrand' },
    'product/detail/9': {
      Shopping: 'ShoppingProductDetail',
      ShoppingSearch: 'ShoppingProductDetail',
      WishlistList: 'WishlistListProductDetail',
      Cart: 'CartProductDetail',
    },
    'outfit/detail/3': {
      Shopping: 'ShoppingOutfitDetail',
      ShoppingSearch: 'ShoppingOutfitDetail',
      WishlistList: 'WishlistOutfitDetail',
      Cart: 'CartOutfitDetail',
    },
  };

  it.each(LINKS)('%s arrives from every stack and as it comes', (link, homeScreen, params) => {
    for (const stack of STACK_NAMES) {
      const name = OWN_SCREENS[link]?.[stack] ?? homeScreen;
      expect({ stack, ...open(createStackPath(link, stack)) }).toMatchObject({ stack, name, params });
    }
    expect(open(`/${link}`)).toMatchObject({ name: homeScreen, params });
  });

  it('gives a listing the stack that shows it', () => {
    const stackOf = (stack: StackName) => open(createStackPath('category/5', stack))?.params.stack;
    expect(STACK_NAMES.map(stackOf)).toEqual([
      'Home',
      'HomeSearch',
      'Shopping',
      'ShoppingSearch',
      'Home',
      'Home',
      'Home',
      'Home',
    ]);
  });
});

it('takes only stacks that the screen’s tab has', () => {
  expect(open('category/5/Cart')).toEqual({
    name: 'TrovanaListingCategory',
    params: { categoryId: '5', stack: 'Home' },
  });
  expect(open('shopping/product/detail/9/anything')?.params).toEqual({ productId: '9', stack: 'Shopping' });
  expect(open('category/5/HomeSearch')?.params).toEqual({ categoryId: '5', stack: 'HomeSearch' });
  expect(open('filter/products/title/Cart')?.params).toEqual({ stack: 'Home' });
});

it('puts the stack’s first screen beneath a linked one', () => {
  const state = getStateFromPath('/shopping/category/12/Shopping');
  const tabs = state?.routes[0]?.state;
  expect(tabs?.routes.map(({ name }) => name)).toEqual(['Home', 'Shopping']);
  expect(tabs?.routes[1]?.state?.routes.map(({ name }) => name)).toEqual([
    'ShoppingNavigation',
    'ShoppingListingCategory',
  ]);
});

it.each([
  ['', undefined],
  ['x?oauthredirect=1', undefined],
  ['nowhere/at/all', 'NotFound'],
  ['auth/forgot-password/info', 'NotFound'],
  ['thank-you/12', 'NotFound'],
  [createStackPath('/', 'Shopping'), 'Trovana'],
  ['category/%E0%A4%A', 'Trovana'],
  ['web/javascript%3Aalert(1)', 'Trovana'],
  ['filter/products/collections/kind/name/title/Home', 'FilterCollections'],
])('%s leads to %s', (path, name) => expect(open(path)?.name).toBe(name));

it('reads truth from texts and page addresses once', () => {
  expect(open('cart/country-select/false')?.params).toEqual({ shouldResetNavigation: false });
  expect(open('personal-pickups/detail/4/true')?.params).toEqual({ orderId: '4', readyForPickupAtStore: true });
  const url = 'https://shop.example/a b?c=100%25';
  expect(open(`web/${encodeURIComponent(url)}`)).toEqual({ name: 'Web', params: { url } });
});

it.each([
  ['thank-you/12/secret', '/'],
  ['auth/forgot-password/new-password/secret', '/auth/forgot-password'],
  ['auth/forgot-password/info/me@shop.example', '/auth/forgot-password'],
  ['category/5/Home', '/category/5/Home'],
  ['web/https%3A%2F%2Fshop.example', '/'],
  ['web/cart/https%3A%2F%2Fshop.example', '/'],
  ['cart/order/payments/https%3A%2F%2Fshop.example', '/cart/order/payments'],
])('the address bar of %s shows %s', (path, shown) => {
  const state = getStateFromPath(path);
  expect(state && getPathFromState(state)).toBe(shown);
});

it('shows the address of a screen that its navigator has yet to draw', () => {
  const params = {
    screen: 'Home',
    params: { screen: 'TrovanaListingBrand', params: { brandId: 'a b', stack: 'Home' } },
  };
  expect(getPathFromState({ routes: [{ name: 'BottomTab', params }] })).toBe('/brand/a%20b/Home');
});

it.each(['FilterProducts', 'FilterSortBy', 'FilterItems'])('%s knows its listing when it is loaded again', (screen) => {
  for (const listing of [{ categoryId: '5' }, { brandId: '7' }, { query: 'black & white' }]) {
    const params = { ...listing, stack: 'Shopping', type: 'color' };
    const address = getPathFromState({ routes: [{ name: 'Filter', params: { screen, params } }] });
    expect(open(address)).toMatchObject({ name: screen, params: { ...listing, stack: 'Shopping' } });
  }
});

it.each(['cart/order/shipping-information', 'cart/order/payments', 'cart/country-select'])(
  'the address of %s opens it again',
  (path) => {
    const state = getStateFromPath(path);
    expect(findTarget(state)?.name).not.toBe('NotFound');
    expect(state && getPathFromState(state)).toBe(`/${path}`);
  },
);

it('leaves out again what an address stands a sign for', () => {
  const address = getPathFromState({ routes: [{ name: 'MyAddressesEdit' }] });
  expect(address).toBe('/my-addresses/edit/-');
  expect(open(address)).toEqual({ name: 'MyAddressesEdit', params: {} });
});

it('tells the screen beneath a linked one whose filters it shows', () => {
  const state = getStateFromPath('filter/products/sort/kind/title/Shopping/7');
  const [beneath, linked] = state?.routes[0]?.state?.routes ?? [];
  expect(beneath).toEqual({ name: 'FilterProducts', params: { stack: 'Shopping', brandId: '7' } });
  expect(linked?.name).toBe('FilterSortBy');
  // While the app runs, the link becomes a move that has to bring both.
  const action = state && getActionFromState(state, config as never);
  expect(action).toMatchObject({ payload: { name: 'Filter', params: { state: { routes: [beneath, linked] } } } });
});
