import { journey, type Shopper } from './journey';
import { enterAs, putIntoCart, seeLastOrder } from './steps';

const badgeOf = ({ page }: Shopper, count: number) =>
  page.getByRole('tablist').getByText(String(count), { exact: true });

journey('quick changes of quantities end in what the shop holds, also when one gets lost', async (shopper) => {
  const { page, see, open, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource|ERR_INTERNET_DISCONNECTED/);
  await enterAs(shopper, 'cart@example.com', '/cart');
  await badgeOf(shopper, 4).waitFor();

  await shopAnswers({ operation: 'updateProductQuantity', delay: 700, times: 1 });
  // The cart is asked for again once, when the shop has answered all changes.
  const settled = page.waitForResponse((answer) => Boolean(answer.request().postData()?.includes('query cart ')));
  const more = see('add-product-ID');
  for (let press = 0; press < 3; press += 1) await more.tap();
  await badgeOf(shopper, 7).waitFor();
  await see('remove-product-ID').tap();
  await badgeOf(shopper, 6).waitFor();
  await settled;
  await open('/cart');
  await badgeOf(shopper, 6).waitFor();

  await page.context().setOffline(true);
  await more.tap();
  await see('alert-error-message-ID').waitFor();
  await badgeOf(shopper, 6).waitFor();
  await page.context().setOffline(false);
  // With the network the cart is back by itself.
  await more.tap();
  await badgeOf(shopper, 7).waitFor();

  for (let left = await page.getByTestId('trash-ID').count(); left > 0; left -= 1) {
    await see('trash-ID').tap();
    await page.waitForFunction((wanted) => document.querySelectorAll('[data-testid="trash-ID"]').length < wanted, left);
  }
  await see('empty-cart-ID').waitFor();
  await page.getByText('Shop now').tap();
  await page.waitForURL('**/shopping');
});

journey('a product whose addition nobody has heard of is in the cart all the same', async (shopper) => {
  const { page, see, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  await enterAs(shopper, 'cart@example.com', '/product/detail/103041');
  await badgeOf(shopper, 4).waitFor();
  await shopAnswers({ operation: 'addProduct', lost: true, times: 1 });
  await see('add-to-cart-ID').tap();
  await page.getByText('The product was added to your cart').waitFor();
  await badgeOf(shopper, 5).waitFor();
});

journey('a cart says what keeps it from being ordered, and no more is sold than there is', async (shopper) => {
  const { page, see } = shopper;
  await enterAs(shopper, 'warning@example.com', '/cart');
  await page
    .getByText(/only \d+ left/i)
    .first()
    .waitFor();
  await see('add-product-ID').tap();
  await see('alert-error-message-ID').waitFor();
});

journey(
  'codes: one that has expired stays to be corrected, one that works shows what it takes off',
  async (shopper) => {
    const { page, see, expectErrors } = shopper;
    expectErrors(/Failed to load resource/);
    await enterAs(shopper, 'cart@example.com', '/cart');
    await page.getByLabel('Delete: GIFT20').tap();
    await see('alert-success-message-ID').waitFor();
    await page.getByLabel('Delete: GIFT20').waitFor({ state: 'detached' });

    await see('gift-ID').tap();
    const code = page.getByLabel('Enter code here');
    await code.fill('SUMMER');
    await page.getByText('Confirm').tap();
    await see('alert-error-message-ID').waitFor();
    if ((await code.inputValue()) !== 'SUMMER') throw new Error('The code is gone');
    await code.fill('GIFT20');
    await page.getByText('Confirm').tap();
    await page.getByLabel('Delete: GIFT20').waitFor();
  },
);

journey('enough of a product travels for free, and is ordered the way the last order was', async (shopper) => {
  const { page, see } = shopper;
  await enterAs(shopper, 'alex@example.com');
  await putIntoCart(shopper);
  await see('tab-cart-ID').tap();
  const isFree = page.getByText('Shipping is on us');
  for (let more = 0; more < 12 && !(await isFree.isVisible()); more += 1) {
    await see('add-product-ID').tap();
    await page.waitForTimeout(300);
  }
  await isFree.waitFor();

  await see('continue-delivery-ID').tap();
  await page.getByText('Order like last time?').waitFor();
  await seeLastOrder(shopper);
  await page.getByRole('button', { name: 'Complete the order' }).tap();
  await page
    .getByText(/Thank you|Waiting for payment/)
    .first()
    .waitFor();
});
