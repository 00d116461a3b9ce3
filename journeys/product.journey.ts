import { journey, type Shopper } from './journey';

/** Opens a product by the link of a page of the shop, while the app runs. */
const follow = ({ page }: Shopper, productId: string) =>
  page.evaluate((id) => {
    const { openShopLink } = globalThis as unknown as { openShopLink: (url: string) => void };
    openShopLink(`https://www.lab.trovana-cz.example/cs/product/${id}`);
  }, productId);

const added = ({ page }: Shopper) => page.getByText('The product was added to your cart').waitFor();

journey('the only size needs one tap, and a size of another system is the right one in the cart', async (shopper) => {
  const { page, see, open, knowTheApp } = shopper;
  await knowTheApp();
  await open('/product/detail/103041');
  await see('size-picker-one-ID').getByText('OS').waitFor();
  await see('add-to-cart-ID').tap();
  await added(shopper);

  await open('/product/detail/101015');
  // Without a size the button asks for one.
  await see('add-to-cart-ID').tap();
  await page.getByRole('tab', { name: 'UK' }).tap();
  await page.getByText('UK 5', { exact: true }).tap();
  await see('size-picker-many-ID').getByText('UK 5').waitFor();
  await see('add-to-cart-ID').tap();
  await added(shopper);
  await see('tab-cart-ID').tap();
  await page.getByText(/: 38$/).waitFor();
  await page.getByText(/: OS$/).waitFor();
});

journey('sizes that come late, fail and come can be bought, and never before', async (shopper) => {
  const { page, see, open, knowTheApp, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  await knowTheApp();
  await shopAnswers({ operation: 'availability', delay: 1000, times: 2, errors: [{ message: 'Not now' }] });
  await open('/product/detail/101024');
  await page.getByRole('heading', { name: /Sneakers/ }).waitFor();
  if (await see('add-to-cart-ID').count()) throw new Error('A size is sold before anybody knows whether it is there');
  await page.getByRole('button', { name: 'Try again' }).tap();
  await see('size-picker-one-ID').waitFor();
  await see('add-to-cart-ID').tap();
  await added(shopper);
});

journey('quick taps buy a size from an external warehouse, and open nothing else', async (shopper) => {
  const { page, see, open, knowTheApp } = shopper;
  await knowTheApp();
  await open('/product/detail/101023');
  await see('size-picker-many-ID').tap();
  await see('cart-item-available-ID').tap();
  const button = page.getByRole('dialog').getByRole('button', { name: 'Add to cart' });
  const { x, y, width } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  await button.tap();
  for (let count = 0; count < 5; count += 1) await page.touchscreen.tap(x + width / 2, y + 9);
  await added(shopper);
  // Whatever has opened would lie above.
  await see('tab-cart-ID').tap();
  await page.getByText(/^Size: /).waitFor();
});

journey('a size is never taken over to another product', async (shopper) => {
  const { page, see, open, knowTheApp } = shopper;
  await knowTheApp();
  await open('/product/detail/101015');
  await see('size-picker-many-ID').tap();
  await page.getByText('EU 38', { exact: true }).tap();
  await see('size-picker-many-ID').getByText('EU 38').waitFor();

  await follow(shopper, '102031');
  await page.getByRole('heading', { name: /^Brezza Racer/ }).waitFor();
  await see('add-to-cart-ID').tap();
  await page.getByText('EU 41', { exact: true }).tap();
  await see('add-to-cart-ID').tap();
  await added(shopper);
  await see('tab-cart-ID').tap();
  await page.getByRole('button', { name: 'Brezza Racer ‘Neon Reef’', exact: true }).waitFor();
  await page.getByText(/: 41$/).waitFor();
});

journey('a print has to be whole, is seen on the jersey and goes into the cart with it', async (shopper) => {
  const { page, see, open, knowTheApp } = shopper;
  await knowTheApp();
  await open('/product/detail/112011');
  await see('add-to-cart-ID').tap();
  await page.getByText(/^To create a jersey print/).waitFor();

  await page.getByRole('tab', { name: /name/i }).tap();
  await see('input-number-ID').fill('10');
  await see('input-name-ID').fill('Kovář');
  await see('size-picker-many-ID').tap();
  await page.getByText('Kovář', { exact: true }).waitFor();
  await page.getByText('M', { exact: true }).tap();
  await see('size-picker-many-ID').getByText('M', { exact: true }).waitFor();
  const addition = page.waitForRequest((request) => Boolean(request.postData()?.includes('mutation addProduct')));
  await see('add-to-cart-ID').tap();
  const { customizationFields } = (await addition).postDataJSON().variables;
  if (JSON.stringify(customizationFields) !== '[{"name":"number","value":"10"},{"name":"name","value":"Kovář"}]') {
    throw new Error(`Ordered a print of ${JSON.stringify(customizationFields)}`);
  }
  await added(shopper);
  await page.getByText('Kovář', { exact: true }).waitFor({ state: 'detached' });
});

journey('of two quick taps on colours the last one counts, and that colour is bought', async (shopper) => {
  const { page, see, open, knowTheApp, shopAnswers } = shopper;
  await knowTheApp();
  await open('/product/detail/106011');
  await see('color-variant-2-ID').waitFor();
  await shopAnswers({ operation: 'productDetail', variables: { id: '106012' }, delay: 1500 });
  await page.evaluate(() => {
    for (const id of ['color-variant-1-ID', 'color-variant-2-ID']) {
      document.querySelector<HTMLElement>(`[data-testid="${id}"]`)?.click();
    }
  });
  await page.getByRole('heading', { name: /Carnival/ }).waitFor();
  await see('size-picker-many-ID').tap();
  await see('cart-item-available-ID').tap();
  await see('add-to-cart-ID').tap();
  await added(shopper);
  await see('tab-cart-ID').tap();
  await page.getByLabel(/^Delete: .*Carnival/).waitFor();
});

journey('a guest waits for a size that is sold out, and signs in on the way', async (shopper) => {
  const { page, see, open, knowTheApp } = shopper;
  await knowTheApp();
  await open('/product/detail/102031');
  await see('size-picker-many-ID').tap();
  await see('unavailable-online-ID').tap();
  await see('input-email-ID').fill('alex@example.com');
  await see('input-password-ID').fill('sneakers');
  await see('sign-in-submit-ID').tap();
  // The size is still chosen.
  await page.getByText('Get notified', { exact: true }).waitFor();
  await see('size-picker-many-ID').or(see('size-picker-one-ID')).getByText(/^EU /).waitFor();
  await page.getByText('Get notified', { exact: true }).tap();
  await page.getByText('We have received your request').waitFor();
  await see('add-to-cart-ID').waitFor();
});
