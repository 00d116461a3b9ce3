import { journey, type Shopper } from './journey';
import { enterAs } from './steps';

/** Goes to and fro over the card, as a finger does. */
async function scratch({ page }: Shopper) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points });
  const card = await page.getByTestId('scratch-area-ID').boundingBox();
  if (!card) throw new Error('There is no card');
  await touch('touchStart', { x: card.x + 10, y: card.y + 10 });
  for (let y = 10; y < card.height; y += 30) {
    for (let x = 10; x < card.width; x += 20) await touch('touchMove', { x: card.x + x, y: card.y + y });
  }
  await touch('touchEnd');
}

journey('a gift that may cost so much is found and goes into the cart', async (shopper) => {
  const { page, see, knowTheApp, open } = shopper;
  await knowTheApp();
  await open('/home/gift-guide/christmas');
  await page.getByRole('radio', { name: 'Up to €50' }).tap();
  await page.getByRole('button', { name: 'Show presents' }).tap();
  const gift = see('gift guide / For out and about-0-ID').or(page.locator('[data-testid^="gift guide / "]')).first();
  await page
    .getByText(/Up to €50/)
    .last()
    .waitFor();
  await gift.tap();
  await page.waitForURL('**/product/detail/**');
  await see('add-to-cart-ID').waitFor();
  const sizes = see('size-picker-many-ID');
  if (await sizes.count()) {
    await sizes.tap();
    await see('cart-item-available-ID').tap();
  }
  await see('add-to-cart-ID').tap();
  await page.getByText('The product was added to your cart').waitFor();
});

journey('a card is scratched down to its voucher, which can be used', async (shopper) => {
  const { page, see } = shopper;
  await enterAs(shopper, 'alex@example.com', '/christmas/scratch-card');
  await page.getByRole('button', { name: 'Not now' }).tap();
  await see('scratch-area-ID').waitFor();
  if (await page.getByText('Code:').locator('visible=true').count()) {
    const hidden = page.locator('[aria-hidden=true]').getByText('Code:');
    if (!(await hidden.count())) throw new Error('The prize is told before it is uncovered');
  }
  await scratch(shopper);
  await page.getByText('Congratulations!').waitFor();
  await page.getByRole('button', { name: 'Use it now' }).tap();
  await page.waitForURL((url) => !url.pathname.includes('scratch-card'));
});

journey(
  'from an outfit, from somebody’s list and from the charts it is one step to a product, and one back',
  async (shopper) => {
    const { page, see, knowTheApp, open, shopAnswers, expectErrors } = shopper;
    expectErrors(/Failed to load resource/);
    await knowTheApp();
    await shopAnswers({ operation: 'outfitsDetail', errors: [{ message: 'Not now' }] });
    // The home page below loads the first outfits by itself: one of those could be there before the tap.
    await open('/outfit/detail/1007');
    const retry = page.getByRole('button', { name: 'Try again' });
    await retry.waitFor();
    await shopAnswers({ operation: 'outfitsDetail' });
    await retry.tap();
    await page.getByText(/Sweatshirt$/).tap();
    await page.waitForURL('**/product/detail/**');

    await open('/home/inspiration');
    await page.getByRole('button', { name: 'Explore' }).first().tap();
    await page.waitForURL('**/home/inspiration/detail/**');
    await see('back-ID').waitFor();

    await open('/trending/berlin/sneakers');
    await page.getByRole('tab', { name: 'London', exact: true }).tap();
    await page.getByRole('button', { name: 'Clothing' }).tap();
    const place = page.getByRole('button', { name: /^9\b/ }).first();
    await place.tap();
    await page.waitForURL('**/product/**');
    await page.goBack();
    await page.waitForURL('**/trending/**');
    const { y = 0 } = (await place.boundingBox()) ?? {};
    if (y > 700) throw new Error('The charts begin at their top again');
  },
);
