import { FLAVOURS } from '../config/flavours';
import { type Brand, journey, type Shopper } from './journey';

const BRANDS: Brand[] = ['trovana', 'lumisse'];
const PASSWORD = 'sneakers';

const openLink = ({ page }: Shopper, path: string) =>
  page.evaluate((url) => {
    (globalThis as unknown as { openShopLink: (url: string) => void }).openShopLink(url);
  }, `${FLAVOURS.trovana.id}://${path}`);

/** The way of any screen that asks a guest to sign in. */
async function askToSignIn(shopper: Shopper) {
  await shopper.knowTheApp();
  await shopper.open('/shopping');
  await shopper.see('tab-shopping-ID').waitFor();
  await openLink(shopper, '/auth');
  await shopper.see('sign-in-submit-ID').waitFor();
}

/** Types into the newest fields of these names: those of the other tab or of the screen beneath stay as they are. */
async function fill({ page }: Shopper, values: Record<string, string>) {
  for (const [name, value] of Object.entries(values)) await page.getByTestId(`input-${name}-ID`).last().fill(value);
}

async function signIn(shopper: Shopper, email: string, password = PASSWORD) {
  await fill(shopper, { email, password });
  await shopper.see('sign-in-submit-ID').tap();
}

const countRequests = ({ page }: Shopper, operation: string) => {
  const sent: unknown[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes(`mutation ${operation}`)) sent.push(request);
  });
  return () => sent.length;
};

/** The path of the link that the shop has mailed last. */
async function readMailedPath({ page }: Shopper) {
  const answer = await page.request.get(new URL('/control/outbox', page.url()).href);
  const [mail]: { link: string }[] = await answer.json();
  return new URL(mail?.link ?? '').pathname;
}

/** What a social service answers the next time that it is asked. */
const socialAnswers = ({ page }: Shopper, call: string, status: string) =>
  page.evaluate(
    ([name, ending]) => {
      __services.outcomes[`signIn.signInWith${name}`] = ending === 'failed' ? new Error('Down') : { status: ending };
    },
    [call, status],
  );

journey('a guest who saves a product signs in, despite a wrong password and a lost network', async (shopper) => {
  const { page, see, open, knowTheApp, expectErrors } = shopper;
  expectErrors(/Failed to load resource|net::ERR/);
  await knowTheApp();
  await open('/home');
  // Each heart is called by its product, too.
  await page
    .getByRole('button', { name: /^Wishlist, \w+/ })
    .first()
    .tap();
  await see('sign-in-submit-ID').tap();
  await page.getByText('Please fill this in').first().waitFor();

  await signIn(shopper, 'alex@example.com', 'boots');
  await page.getByText('The e-mail or the password is not right').waitFor();

  await page.context().setOffline(true);
  await signIn(shopper, 'alex@example.com');
  await page.getByText('You might be offline').waitFor();
  await page.context().setOffline(false);
  if ((await see('input-email-ID').inputValue()) !== 'alex@example.com') throw new Error('The e-mail is gone');

  const countLogins = countRequests(shopper, 'loginUser');
  await see('sign-in-submit-ID').dblclick();
  await page.waitForURL('**/home');
  if (countLogins() !== 1) throw new Error(`A double tap has signed in ${countLogins()} times`);
  // The products on the customer's lists.
  await page.getByText('11', { exact: true }).waitFor();
});

journey(
  'joining the club at the first start leads to the home page',
  async (shopper) => {
    const { page, see, open } = shopper;
    await open();
    await see('woman-id').tap();
    await page.getByText('Notify me', { exact: true }).waitFor();
    await see('not-now-id').tap();
    await page.getByText('Join the club').tap();
    await see('sign-in-submit-ID').waitFor();
    await signIn(shopper, 'vip@example.com');
    await see('tab-home-ID').waitFor();
    await page.waitForURL('**/home');
  },
  BRANDS,
);

journey('a new customer registers and gives a birthday', async (shopper) => {
  const { page, see } = shopper;
  await askToSignIn(shopper);
  await page.getByRole('tab', { name: 'Register' }).tap();
  await see('registration-submit-ID').waitFor();
  const account = { email: 'alex@example.com', password: PASSWORD, firstName: 'Eva', lastName: 'Mala' };
  await fill(shopper, account);
  await see('terms-ID').tap();
  await see('registration-submit-ID').tap();
  // At the top for a moment, and under the field for as long as it is true.
  await page.getByText('This e-mail already has an account').nth(1).waitFor();

  await fill(shopper, { email: 'eva@example.com' });
  await see('registration-submit-ID').tap();
  await page.getByText('Your account has been created successfully').waitFor();
  await page.getByRole('button', { name: 'DD.MM.YYYY' }).tap();
  await page.locator('input[type=date]').fill('1994-05-17');
  await page.locator('input[value="17.05.1994"]').waitFor();
  await page.getByRole('button', { name: 'Confirm' }).last().tap();
  await page.waitForURL('**/shopping');
});

journey('a forgotten password is replaced through the link in the mail, once', async (shopper) => {
  const { page, see, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  await askToSignIn(shopper);
  await page.getByText('Forgot your password?').tap();
  await page.getByText('we’ll send you a link').waitFor();
  await fill(shopper, { email: 'alex@example.com' });
  await page.keyboard.press('Enter');
  await page.getByText('The link has been sent').waitFor();
  await see('close-ID').tap();
  await see('sign-in-submit-ID').waitFor();

  const path = await readMailedPath(shopper);
  const replace = async (value: string, verify: string) => {
    await see('input-value-ID').fill(value);
    await see('input-verify-ID').fill(verify);
    await page.keyboard.press('Enter');
  };
  await openLink(shopper, path);
  await see('input-value-ID').waitFor();
  if (page.url().includes(path)) throw new Error('The address shows the secret of the link');
  await replace('new-shoes', 'old-shoes');
  await page.getByText('The passwords you entered do not match').first().waitFor();
  await page.context().setOffline(true);
  await replace('new-shoes', 'new-shoes');
  await page.getByText('Network Error').waitFor();
  await page.context().setOffline(false);
  await replace('new-shoes', 'new-shoes');
  await page.waitForURL('**/profile');
  await page.getByText('Network Error').waitFor({ state: 'detached' });

  await openLink(shopper, path);
  // A refusal after an attempt without an answer is a refusal.
  await shopAnswers({ operation: 'setNewPassword', lost: true, times: 1 });
  await replace('newer-shoes', 'newer-shoes');
  await page.getByText('Network Error').waitFor();
  await replace('newer-shoes', 'newer-shoes');
  await page.getByText('This link has expired').waitFor();
  await see('back-ID').tap();
  await see('sign-in-submit-ID').waitFor();
  await signIn(shopper, 'alex@example.com', 'new-shoes');
  await page.waitForURL('**/profile');
});

journey('a password that is replaced on a new phone leads into the shop of its country', async (shopper) => {
  const { page, see, open } = shopper;
  await open();
  await see('woman-id').waitFor();
  const query = 'mutation { CustomerOps { resetPassword(input: { email: "alex@example.com" }) } }';
  await page.request.post(new URL('/en/graphql/', page.url()).href, { data: { query } });
  const path = await readMailedPath(shopper);
  await page.evaluate(() => localStorage.clear());
  await open(path);
  await see('input-value-ID').fill('new-shoes');
  await see('input-verify-ID').fill('new-shoes');
  await page.keyboard.press('Enter');
  // A reminder of the notifications may lie over the home page by now.
  const shop = await page.waitForFunction(() => {
    const { introductionSeen, countryName } = JSON.parse(localStorage.getItem('stores\\@user-store') ?? '{}').state;
    return introductionSeen && String(countryName);
  });
  if ((await shop.jsonValue()) !== 'United Kingdom')
    throw new Error(`The app is in the shop of ${await shop.jsonValue()}`);
});

journey('social accounts sign in, or complete themselves', async (shopper) => {
  const { page, see } = shopper;
  await askToSignIn(shopper);
  const google = page.getByRole('button', { name: 'Continue with Google' });
  const facebook = page.getByRole('button', { name: 'Continue with Facebook' });
  const alert = page.getByText('Social authorization failed');

  await socialAnswers(shopper, 'Facebook', 'cancelled');
  await facebook.tap();
  await page.waitForTimeout(500);
  if (await alert.count()) throw new Error('A cancelled sign-in is no failure');
  await socialAnswers(shopper, 'Facebook', 'failed');
  await facebook.tap();
  await alert.waitFor();

  // Facebook's account is new to the shop.
  await page.evaluate(() => __services.reset());
  await facebook.tap();
  await page.getByText('You’re almost there').waitFor();
  await see('close-ID').tap();

  // Google's belongs to a customer.
  await google.tap();
  await page.waitForURL('**/shopping');
});

journey('the next customer on this phone sees nothing of the one before', async (shopper) => {
  const { page, see } = shopper;
  const pickup = page.getByText('Waiting in the shop');
  const waitForState = (state: string) =>
    page.waitForFunction((text) => localStorage.getItem('stores\\@user-store')?.includes(text), `"${state}"`);

  await askToSignIn(shopper);
  await signIn(shopper, 'vip@example.com');
  await page.waitForURL('**/shopping');
  await see('tab-home-ID').tap();
  await pickup.waitFor();
  await page.evaluate(() => localStorage.setItem('chat', '[{"words":"Where is my parcel?","own":true}]'));

  // The shop forgets who is signed in, and the app notices by itself.
  await page.request.post(new URL('/control/reset', page.url()).href);
  await page.reload();
  await waitForState('unauthenticated');
  await pickup.waitFor({ state: 'detached' });
  await page.waitForFunction(() => !localStorage.getItem('chat'));
  await openLink(shopper, '/auth');
  await see('sign-in-submit-ID').waitFor();
  await signIn(shopper, 'new@example.com');
  await page.waitForURL('**/home');
  await waitForState('authenticated');
  await page.waitForTimeout(1000);
  if (await pickup.count()) throw new Error('The former customer’s pickup shows');
});

journey('pages go with the customer who has opened them, and stay with a guest who signs in', async (shopper) => {
  const { page, see, open, shopAnswers } = shopper;
  const openTab = async (name: string) => {
    await see(`tab-${name}-ID`).tap();
    await page.waitForURL(`**/${name}`);
  };
  await askToSignIn(shopper);
  await signIn(shopper, 'alex@example.com');
  await page.waitForURL('**/shopping');
  await openLink(shopper, 'shopping/search/ShoppingSearch');
  await page.getByRole('textbox').locator('visible=true').last().fill('velmora');
  await openLink(shopper, 'product/detail/112011');
  await page.getByRole('tab', { name: /name/i }).tap();
  await see('input-name-ID').fill('Kovář');
  await openTab('profile');

  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.postData() ?? ''));
  await see('logout-ID').tap();
  await page.getByRole('button', { name: 'Sign out' }).last().tap();
  await see('sign-in-ID').waitFor();
  await openTab('shopping');
  await openTab('home');
  const traces = asked.filter((body) => /velmora|112011|ordersListing/.test(body));
  if (traces.length > 0) throw new Error(`Asked for after the sign-out: ${traces.join()}`);

  // What the shop was asked about a guest is nothing that the customer waits for.
  await shopAnswers({ operation: 'customer', never: true, times: 1 });
  await open('/product/detail/112011');
  await see('add-to-cart-ID').waitFor();
  await openLink(shopper, '/auth');
  await signIn(shopper, 'vip@example.com');
  await page.waitForURL('**/product/detail/**');
  await openTab('profile');
  await page.getByText('Vera Ipsen').waitFor();

  await openLink(shopper, '/auth');
  await signIn(shopper, 'alex@example.com');
  await page.getByText('Alex Novak').waitFor();
  await openTab('home');
});
