import type { Page } from 'playwright-core';

import { journey } from './journey';

/** Keeps the answers to an operation back until the returned function is called. */
async function holdBack(page: Page, operation: string) {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/graphql/', async (route) => {
    if (route.request().postData()?.includes(operation)) await isReleased;
    await route.fallback();
  });
  return release;
}

journey('a newer version is suggested once, and a failure shows above that dialog', async (shopper) => {
  const { page, see, open, knowTheApp, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  await shopAnswers(
    { operation: 'configuration', data: { configuration: { latestMobileAppVersion: '9.0.0' } } },
    { operation: 'loginUser', errors: [{ message: 'The shop is being cleaned' }] },
  );
  await knowTheApp();
  const announce = await holdBack(page, 'query configuration');
  const refuse = await holdBack(page, 'mutation loginUser');
  await open('/auth');
  await page.getByTestId('input-email-ID').last().fill('alex@example.com');
  await page.getByTestId('input-password-ID').last().fill('sneakers');
  await see('sign-in-submit-ID').tap();

  announce();
  await page.getByText('Your app version is outdated').waitFor();
  refuse();
  // A tap only counts when nothing lies above.
  await see('alert-error-message-ID').tap();
  await see('alert-error-message-ID').waitFor({ state: 'detached' });
  await page.getByText('Maybe later').tap();

  const announced = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('query configuration')),
  );
  await open('/profile');
  await announced;
  await see('splash-ID').waitFor({ state: 'detached' });
  await see('tab-cart-ID').tap();
  await page.waitForURL('**/cart');
});

journey('promo stripes go one after the other and leave the cart alone', async ({ page, see, open, knowTheApp }) => {
  await knowTheApp();
  await open('/shopping');
  const stripe = (text: RegExp) => page.getByRole('button', { name: text }).locator('visible=true');
  const [first, second] = [stripe(/^Changed your mind/), stripe(/^Ordered before noon/)];
  await first.waitFor();
  await see('tab-cart-ID').tap();
  // Readers of the screen hear which tab is open.
  await page.getByRole('tablist').getByRole('tab', { name: 'Cart', selected: true }).waitFor();
  await first.waitFor({ state: 'hidden' });
  await see('tab-profile-ID').tap();
  await first.tap();
  await page.locator('iframe').waitFor();
  await see('close-ID').tap();
  await second.waitFor();
  await see('info-stripe-close-ID').tap();
  await second.waitFor({ state: 'hidden' });
});

journey('a press on the open tab closes nothing', async ({ page, see, open, knowTheApp, shopAnswers }) => {
  // An answer about stripes that makes no sense shows none, and all else stays.
  await shopAnswers({ operation: 'promoStripe', data: { campaigns: { promoStripe: {} } } });
  await knowTheApp();
  await open('/shopping/category/6100/Shopping');
  await see('tab-shopping-ID').tap();
  await see('tab-cart-ID').tap();
  await page.waitForURL('**/cart');
  await see('tab-shopping-ID').tap();
  await page.waitForURL('**/category/6100/Shopping');
});

journey('a sheet is opened, searched and closed by the keyboard alone', async ({ page, see, open, knowTheApp }) => {
  // Sheets tell differently of their coming then.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await knowTheApp();
  await open('/release/shipping/9001');
  await see('order-phone-code-ID').press('Enter');
  await page.getByRole('button', { name: 'Close' }).and(page.locator(':focus')).waitFor();
  await page.keyboard.press('Tab');
  await page.keyboard.type('Germ');
  await page.getByText('Germany', { exact: true }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Germany', { exact: true }).waitFor({ state: 'detached' });
  await page.getByTestId('order-phone-code-ID').and(page.locator(':focus')).waitFor();
});
