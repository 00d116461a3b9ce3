import { journey, type Shopper } from './journey';
import { enterAs } from './steps';

const enter = ({ page }: Shopper) => page.getByRole('button', { name: 'Enter the raffle now' }).tap();

async function pickSize({ page }: Shopper) {
  await page.getByRole('button', { name: /^eur/i }).nth(2).tap();
}

async function proveToBeHuman({ page }: Shopper) {
  await page.getByRole('button', { name: 'Continue to payment' }).tap();
  await page.frameLocator('iframe').getByText('I am human').tap();
}

journey('a release is entered once, by somebody who leaves, restarts and has a card refused', async (shopper) => {
  const { page, see, open, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  await enterAs(shopper, 'alex@example.com');
  const card = see('releases-0-ID');
  for (let turn = 0; turn < 20 && !(await card.count()); turn += 1) await page.mouse.wheel(0, 600);
  await card.tap();
  await enter(shopper);
  await pickSize(shopper);
  await page.getByRole('button', { name: 'Add shipping address' }).waitFor();

  await page.goBack();
  const address = page.url();
  await open(new URL(address).pathname);
  await enter(shopper);
  await page.getByRole('button', { name: 'Add shipping address' }).tap();

  const refusal = {
    message: 'No',
    extensions: { fields: [{ name: 'delivery.street', message: 'Nobody lives there' }] },
  };
  await shopAnswers({ operation: 'validate', errors: [refusal], times: 1 });
  await page.getByRole('button', { name: 'Confirm' }).tap();
  await page.getByText('Nobody lives there').waitFor();
  await page.getByRole('button', { name: 'Confirm' }).tap();
  await page.getByText(/Camden Street/).waitFor();

  for (const consent of await page.getByRole('switch').locator('visible=true').all()) await consent.tap();
  await proveToBeHuman(shopper);
  await page.getByText('Pay with a card that the bank refuses').tap();
  await see('alert-error-message-ID').waitFor();
  await proveToBeHuman(shopper);
  await page.getByRole('button', { name: 'Pay', exact: true }).tap();
  await page.getByText('You’re successfully registered').waitFor();
  await page.getByRole('button', { name: 'Close' }).tap();
  await see('carousel-0-ID').waitFor();
  await open(new URL(address).pathname);
  await page.getByText('You’re registered!').waitFor();
});

journey('a release opens while its page is open, and says so when it has closed meanwhile', async (shopper) => {
  const { page, open, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  const openedAt = new Date(Date.now() + 25_000).toISOString();
  await enterAs(shopper, 'alex@example.com', '/releases');
  await shopAnswers({ operation: 'raffle', data: { releases: { raffle: { status: 'COMING', openedAt } } }, times: 1 });
  await open('/release/detail/9001');
  await page.getByText('Registration coming').waitFor();
  await page.getByRole('button', { name: 'Enter the raffle now' }).waitFor({ timeout: 40_000 });
  await enter(shopper);
  await pickSize(shopper);
  await page.getByRole('button', { name: 'Add shipping address' }).tap();
  await shopAnswers({ operation: 'validate', errors: [{ message: 'The registration is closed' }], times: 1 });
  await page.getByRole('button', { name: 'Confirm' }).tap();
  await page.getByText('The registration is closed').waitFor();
});
