import { journey, type Shopper } from './journey';
import { enterAs, startOrderAgain } from './steps';

const fill = async ({ see }: Shopper, values: Record<string, string>) => {
  for (const [name, value] of Object.entries(values)) await see(`input-${name}-ID`).fill(value);
};

journey('a guest joins the club from the profile and finds the way in', async (shopper) => {
  const { page, see, knowTheApp, open } = shopper;
  await knowTheApp();
  await open('/profile');
  await see('sign-in-ID').tap();
  await page.getByRole('tab', { name: 'Register' }).tap();
  await see('registration-submit-ID').waitFor();
  const account = { email: 'eva@example.com', password: 'sneakers', firstName: 'Eva', lastName: 'Mala' };
  // The sign-in's own fields stand beside these.
  for (const [name, value] of Object.entries(account)) await page.getByTestId(`input-${name}-ID`).last().fill(value);
  await see('terms-ID').tap();
  await see('registration-submit-ID').tap();
  await page.getByText('Your account has been created successfully').waitFor();
  await see('maybe-later-ID').tap();

  await page.getByText('Eva Mala').waitFor();
  await page.getByText('Get VIP benefits', { exact: true }).tap();
  await page.getByRole('progressbar').first().waitFor();
});

journey('an address is added, changed, chosen for an order and removed from the profile', async (shopper) => {
  const { page, see, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  // A row that comes back meets itself on its way out.
  const openMenu = (alias: string) =>
    page
      .getByRole('button', { name: `Edit: ${alias}` })
      .first()
      .tap();
  const choose = async (choice: string) => {
    // The menu takes no choice while it rises.
    await page.locator('[role=dialog] [style*="opacity: 1;"]').waitFor();
    await page.getByText(choice).tap();
  };
  const address = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').first();
  await enterAs(shopper, 'alex@example.com', '/profile');
  await page.getByText('My addresses').tap();

  await page.getByRole('button', { name: 'Create' }).tap();
  await fill(shopper, { alias: 'Cottage', 'location.streetNumber': '5', 'location.city': 'Dublin' });
  await fill(shopper, { 'location.postcode': 'D02 XE80', phone: '851234567' });
  await see('input-location.street-ID').tap();
  await page.getByPlaceholder('Enter your location').fill('Main Street');
  await page.getByText('Main Street', { exact: true }).last().tap();
  await shopAnswers({ operation: 'createAddress', lost: true, times: 1 });
  await page.getByRole('button', { name: 'Confirm' }).tap();
  await address('Cottage').waitFor();

  await openMenu('Cottage');
  // A package draws this menu, which knows neither the app's typeface nor the phone's bar below.
  const cancel = page.getByText('Cancel', { exact: true }).last();
  const typeface = await cancel.evaluate((row) => getComputedStyle(row).fontFamily);
  if (!typeface.includes('Neue')) throw new Error(`The menu is set in ${typeface}`);
  await page.waitForFunction(
    (row) => row && row.getBoundingClientRect().bottom < innerHeight - 34,
    await cancel.elementHandle(),
  );
  await choose('Edit address');
  await fill(shopper, { alias: 'Lake house' });
  await page.getByRole('button', { name: 'Confirm' }).tap();
  await address('Lake house').waitFor();
  await openMenu('Lake house');
  await choose('Edit address');
  await page.locator('input[value="Lake house"]').waitFor();
  await see('back-ID').tap();

  const remove = async () => {
    await openMenu('Home');
    await choose('Delete address');
  };
  await shopAnswers({ operation: 'removeAddress', errors: [{ message: 'No removal now' }], times: 1 });
  await remove();
  await page.getByText('No removal now').first().waitFor();
  await remove();
  await address('Home').waitFor({ state: 'detached' });

  await startOrderAgain(shopper);
  await page.getByText('Edit data').tap();
  await page.getByRole('button', { name: 'Ireland' }).tap();
  await see('order-continue-ID').tap();
  await see('order-selected-address-ID').tap();
  await page.getByText('Add a new address').tap();
  await address('Work').tap();
  await see('order-selected-address-ID').getByText('Work', { exact: true }).waitFor();
});

journey('brands and sizes that are saved filter a listing, as the profile knows them', async (shopper) => {
  const { page, see } = shopper;
  // The listing's own arrow lies below.
  const goBack = () => page.getByTestId('back-ID').locator('visible=true').last().tap();
  await enterAs(shopper, 'new@example.com', '/category/3000');
  await see('filter-button-ID').tap();

  await see('filter-size-ID').tap();
  await page.getByText('Manage sizes').tap();
  await page.getByText('Shoes', { exact: true }).locator('visible=true').last().tap();
  await page.getByRole('checkbox', { name: '42', exact: true }).last().tap();
  await page.getByRole('button', { name: 'Save your sizes' }).tap();
  await page.getByRole('switch', { name: 'My sizes' }).tap();
  await goBack();
  await see('filter-size-ID').getByText('1').waitFor();

  await see('filter-manufacturer-ID').tap();
  await page.getByText('Manage tags').tap();
  await page.getByRole('heading', { name: 'My brands' }).waitFor();
  await page.getByRole('checkbox', { name: 'Halvrik' }).last().tap();
  await page.getByRole('button', { name: 'Save' }).tap();
  await page.getByRole('heading', { name: 'My brands' }).waitFor({ state: 'detached' });
  await page.getByRole('switch', { name: 'My brands' }).tap();
  await goBack();
  await see('filter-manufacturer-ID').getByText('1').waitFor();
});

journey('an account is deleted from the profile once the shop agrees', async (shopper) => {
  const { page, see, open, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  await enterAs(shopper, 'alex@example.com', '/product/detail/112011');
  await see('add-to-cart-ID').waitFor();
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.postData() ?? ''));
  const count = () => asked.filter((body) => body.includes('112011')).length;
  await open('/');
  await page.waitForRequest((request) => Boolean(request.postData()?.includes('112011')));
  await see('tab-profile-ID').tap();
  const remove = async () => {
    await page.getByText('Account deletion').first().tap();
    await page.getByRole('button', { name: 'Delete' }).tap();
  };
  await shopAnswers({ operation: 'removeAccount', errors: [{ message: 'Not yet' }], times: 1 });
  await remove();
  await page.getByText('Not yet').first().waitFor();
  await page.getByText('Alex Novak').waitFor();
  await shopAnswers({ operation: 'removeAccount', lost: true, times: 1 });
  const before = count();
  await remove();
  await see('sign-in-ID').waitFor();
  await page.waitForTimeout(500);
  if (count() > before) throw new Error('What the customer had viewed was asked for after the deletion');
});
