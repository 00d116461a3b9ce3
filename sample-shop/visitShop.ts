import { gqlClient } from 'core-api';

import { openShop } from './shopper';

/** For test files: opens a shop that the app asks while their tests run. */
export function visitShop() {
  const shop = { address: '', close: async () => {} };
  beforeAll(async () => {
    Object.assign(shop, await openShop());
    gqlClient.setEndpoint(`${shop.address}/en/graphql/`);
  });
  afterAll(() => shop.close());
  return shop;
}
