import type { Shopper } from './journey';

/** Signs a customer of the sample shop in and opens the app at `path`. */
export async function enterAs({ page, see, knowTheApp, open }: Shopper, email: string, path = '/') {
  await knowTheApp();
  await open('/auth');
  await page.getByTestId('input-email-ID').last().fill(email);
  await page.getByTestId('input-password-ID').last().fill('sneakers');
  await see('sign-in-submit-ID').tap();
  await page.waitForURL((url) => !url.pathname.startsWith('/auth'));
  await open(path);
  await see('splash-ID').waitFor({ state: 'detached' });
}
