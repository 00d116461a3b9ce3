import { FLAVOURS } from '../config/flavours';
import { type Brand, journey, type Shopper } from './journey';

const BRANDS: Brand[] = ['trovana', 'lumisse'];

const readMemory = ({ page }: Shopper) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('stores\\@user-store') ?? '{}').state);

journey(
  'the first start leads through the introduction to the home page',
  async (shopper) => {
    const { page, see, open } = shopper;
    await open();
    // The phone speaks British English, so there is nothing to choose.
    await page.getByText('United Kingdom (GBP)').waitFor();
    await see('woman-id').tap();
    await page.getByText('Notify me', { exact: true }).waitFor();

    await see('back-ID').tap();
    await see('man-id').tap();
    await see('not-now-id').waitFor();
    await page.reload();
    await see('not-now-id').tap();
    await page.getByText('Join the club').waitFor();
    await see('not-now-id').tap();
    await see('tab-home-ID').waitFor();
    const { gender, didAskPermissions, introductionSeen } = await readMemory(shopper);
    if (gender !== 'MEN' || didAskPermissions !== false || !introductionSeen)
      throw new Error(`The app remembers ${gender}, ${didAskPermissions}, ${introductionSeen}`);

    await page.reload();
    await see('tab-home-ID').waitFor();
  },
  BRANDS,
);

journey('without a suggested shop the shopper picks one, once the network is back', async (shopper) => {
  const { page, see, open, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  await shopAnswers({ operation: 'availableShops', html: { status: 503, body: 'Closed' } });
  await open();
  await see('select-country-continue-ID').tap();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.waitFor();
  // Two shops for one phone: the server leaves the choice open.
  const shop = (id: string, countryName: string, path: string) => ({
    suggested: true,
    shop: {
      id,
      countryName,
      name: countryName,
      url: `${new URL(page.url()).origin}/${path}/`,
      site: path,
      language: 'cs',
      currency: 'CZK',
    },
  });
  await shopAnswers({
    operation: 'availableShops',
    data: { availableShops: [shop('1', 'Česko', 'cs'), shop('3', 'Slovensko', 'sk')] },
  });
  await tryAgain.tap();
  await see('shop-Česko-ID').tap();
  await page.getByText('Muž', { exact: true }).waitFor();
});

journey('of two quick answers the last one counts', async (shopper) => {
  const { page, see, open, shopAnswers } = shopper;
  await shopAnswers({ operation: 'homePage', variables: { gender: 'MEN' }, delay: 3000 });
  await open();
  await see('man-id').tap();
  await see('woman-id').tap();
  await page.getByText('Notify me', { exact: true }).waitFor();
  await page.evaluate(() => {
    const answer = new Promise((resolve) => setTimeout(() => resolve({ uid: 'late' }), 8000));
    __services.outcomes['firebase.signInAnonymously'] = () => answer;
  });
  await page.getByText('Notify me', { exact: true }).tap();
  await see('not-now-id').tap();
  await page.getByText('Join the club').waitFor();
  await page.waitForTimeout(8300);
  const { gender, didAskPermissions, firebaseId } = await readMemory(shopper);
  if (gender !== 'WOMEN' || didAskPermissions !== false || firebaseId) throw new Error('The first one went on behind');
});

journey('after a change of shop nothing of the old one shows', async (shopper) => {
  const { page, see, open, knowTheApp, shopAnswers } = shopper;
  await knowTheApp();
  // The old shop's answer is still on its way when the new one is chosen.
  await shopAnswers({ operation: 'promoStripe', delay: 2500, times: 1 });
  await open();
  await see('tab-home-ID').waitFor();
  await page.evaluate((scheme) => {
    (globalThis as unknown as { openShopLink: (url: string) => void }).openShopLink(`${scheme}:///shop/change`);
  }, FLAVOURS.trovana.id);
  await see('shop-Česko-ID').tap();
  await page.getByText('Rozmysleli jste si to?').first().waitFor();
  await page.waitForTimeout(2500);
  if (await page.getByText('Changed your mind?').count()) throw new Error('The old shop speaks on');
});
