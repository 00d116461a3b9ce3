import { journey } from './journey';

const shopPage = (path: string) => `/?link=${encodeURIComponent(`https://www.lab.trovana-cz.example/cs/${path}`)}`;

journey('links from outside open their screen, and back leads on', async ({ page, see, open, knowTheApp }) => {
  await knowTheApp();
  await open(shopPage('category/6000'));
  await see('listing-item-0-ID').waitFor();
  await see('back-ID').tap();
  await see('tab-home-ID').waitFor();
  await page.waitForURL('**/home');

  // While the app runs, from another tab, and the last of two wins.
  await see('tab-profile-ID').tap();
  await page.waitForURL('**/profile');
  await page.evaluate(() => {
    const { openShopLink } = globalThis as unknown as { openShopLink: (url: string) => void };
    openShopLink('https://www.lab.trovana-cz.example/cs/category/6100');
    openShopLink('https://www.lab.trovana-cz.example/cs/releases');
  });
  await page.waitForURL('**/releases');
  await page.goBack();
  await page.waitForURL('**/profile');
});

journey(
  'a stranger’s page opens outside the app, the shop’s own inside it',
  async ({ page, see, open, knowTheApp, expectErrors }) => {
    await knowTheApp();
    // Pages inside the app may store nothing here, and `knowTheApp` tries to in each.
    expectErrors(/localStorage/);
    await page.context().route(/^https:/, (route) => route.fulfill({ contentType: 'text/html', body: 'A page' }));
    const stranger = page.context().waitForEvent('page');
    await open(`/?link=${encodeURIComponent('https://stranger.example/trovana-cz.example')}`);
    await (await stranger).close();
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
