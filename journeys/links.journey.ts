import { FLAVOURS } from '../config/flavours';
import { journey, type Shopper } from './journey';
import { enterAs } from './steps';

const toShop = (path: string) => `https://www.lab.trovana-cz.example/cs/${path}`;
const shopPage = (path: string) => `/?link=${encodeURIComponent(toShop(path))}`;

/** While the app runs. Of several the last wins. */
const openLinks = ({ page }: Shopper, ...paths: string[]) =>
  page.evaluate((urls) => {
    const { openShopLink } = globalThis as unknown as { openShopLink: (url: string) => void };
    urls.forEach(openShopLink);
  }, paths.map(toShop));

journey('links from outside open their screen, and back leads on', async (shopper) => {
  const { page, see, open, knowTheApp } = shopper;
  await knowTheApp();
  await open(shopPage('category/6000'));
  await see('listing-item-0-ID').waitFor();
  await see('back-ID').tap();
  await see('tab-home-ID').waitFor();
  await page.waitForURL('**/home');

  await see('tab-profile-ID').tap();
  await page.waitForURL('**/profile');
  await openLinks(shopper, 'category/6100', 'releases');
  await page.waitForURL('**/releases');
  await page.goBack();
  await page.waitForURL('**/profile');
});

journey('a link that is followed while a page lies over the tabs opens its own tab', async (shopper) => {
  const { page, see, open, knowTheApp } = shopper;
  await knowTheApp();
  await open('/home');
  await see('tab-shopping-ID').tap();
  await see('tab-profile-ID').tap();
  await page.getByRole('button', { name: /^Delivery Country/ }).tap();
  await see('tab-profile-ID').waitFor({ state: 'hidden' });
  // What is covered goes on meanwhile, such as the home page's films.
  await page.waitForTimeout(500);
  await openLinks(shopper, 'cart');
  await page.getByText('Your cart is empty').locator('visible=true').waitFor();
});

journey('a tab can be seen again after several pages have covered it', async (shopper) => {
  const { page, see } = shopper;
  await enterAs(shopper, 'alex@example.com', '/home');
  const follow = async (path: string) => {
    await page.evaluate((url) => Object(globalThis).openShopLink(url), `${FLAVOURS.trovana.id}:///${path}`);
    // Browsers need a moment to take note of what is covered.
    await page.waitForTimeout(1000);
  };
  await follow('brands');
  await see('tab-shopping-ID').tap();
  for (const path of ['my-addresses/edit/1', 'nowhere/at/all', 'cart/order/delivery-and-payment']) await follow(path);
  await page.getByText('Your cart is empty').locator('visible=true').waitFor();
});

journey(
  'a stranger’s page opens outside the app, the shop’s own inside it',
  async ({ page, see, open, knowTheApp, expectErrors }) => {
    await knowTheApp();
    // Pages inside the app may store nothing here, and `knowTheApp` tries to in each.
    expectErrors(/localStorage/);
    await page.context().route(/^https:/, (route) => route.fulfill({ contentType: 'text/html', body: 'A page' }));
    const [stranger] = await Promise.all([
      page.context().waitForEvent('page'),
      open(`/?link=${encodeURIComponent('https://stranger.example/trovana-cz.example')}`),
    ]);
    await stranger.close();
    await see('tab-home-ID').waitFor();
    if (await page.locator('iframe').count()) throw new Error('The stranger’s page stands in the app');
    await open(shopPage('page/about'));
    await page.locator('iframe').waitFor();
    if (page.url().includes('page')) throw new Error(`The address bar shows the page’s address: ${page.url()}`);
    await see('close-ID').tap();
    await page.waitForURL('**/home');
  },
);

journey('the address bar opens screens too, and never shows a secret', async ({ page, see, open, knowTheApp }) => {
  await knowTheApp();
  await open('/shopping/category/6100/Shopping');
  await see('listing-item-0-ID').waitFor();
  await see('back-ID').tap();
  await page.waitForURL('**/shopping');
  await open('/thank-you/12/very-secret');
  await page.getByText('Thank you for your purchase').waitFor();
  if (page.url().includes('secret')) throw new Error(`The address shows a secret: ${page.url()}`);
  await open('/no/such/page');
  await page.getByText('We can’t find this page').waitFor();
  await see('close-ID').tap();
  await page.waitForURL('**/home');
});

journey(
  'a start without the shop and the fonts still opens the app',
  async ({ page, see, open, knowTheApp, expectErrors }) => {
    await knowTheApp();
    expectErrors(/Failed to load (resource|font)|net::ERR/);
    await page.route(/graphql|\.ttf/, (route) => route.abort());
    await open();
    await see('tab-cart-ID').tap();
    await page.waitForURL('**/cart');
  },
);

journey('a sheet goes with the page that has opened it, and back closes it first', async (shopper) => {
  const { page, see } = shopper;
  await enterAs(shopper, 'alex@example.com', '/product/detail/101015');
  const heart = page.getByRole('button', { name: /^Wishlist, Halden/ }).locator('visible=true');
  const list = page.getByRole('checkbox', { name: 'Birthday' });
  await heart.first().tap();
  await list.waitFor();
  await openLinks(shopper, 'category/6100');
  await see('listing-item-0-ID').waitFor();
  await list.waitFor({ state: 'detached' });

  await page.goBack();
  await heart.first().tap();
  await list.waitFor();
  await page.goBack();
  await list.waitFor({ state: 'detached' });
  if (!page.url().includes('/product/')) throw new Error(`Back has left the product for ${page.url()}`);
});
