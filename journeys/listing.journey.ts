import { journey, type Shopper } from './journey';

/** Scrolls until the row with this test id is there, as a finger would: the next pages come on the way. */
async function scrollTo({ page, see }: Shopper, testId: string) {
  await page.mouse.move(195, 500);
  while (!(await see(testId).isVisible())) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(100);
  }
}

journey('a filtered, sorted category, a product on its third page, and back to the same row', async (shopper) => {
  const { page, see, open, knowTheApp } = shopper;
  await knowTheApp();
  await open();
  await see('splash-ID').waitFor({ state: 'detached' });
  await see('category-0-ID').tap();
  await page.getByText('59 items').waitFor();

  await see('filter-button-ID').tap();
  await page.getByRole('switch', { name: 'In stock' }).tap();
  await see('filter-sorting-ID').tap();
  await page.getByText('Price: low to high').tap();
  await page.getByText('Show 57 products').tap();
  await page.getByText('57 items').waitFor();

  await scrollTo(shopper, 'listing-item-27-ID');
  const product = see('listing-item-27-ID');
  await product.scrollIntoViewIfNeeded();
  const name = await product.innerText();
  const place = await product.boundingBox();
  await product.tap();
  await page.waitForURL(/product\/detail/);
  await see('add-to-cart-ID').waitFor();
  await page.goBack();
  await page.getByText('57 items').waitFor();
  if ((await product.innerText()) !== name) throw new Error('Another product stands in the row');
  if ((await product.boundingBox())?.y !== place?.y) throw new Error('The list has moved');
});

journey('a listing whose second page fails is there again after a retry', async (shopper) => {
  const { page, see, open, knowTheApp, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  await knowTheApp();
  await shopAnswers({
    operation: 'productsListing',
    variables: { input: { page: 2 } },
    html: { status: 502, body: 'Bad gateway' },
    times: 2,
  });
  await open('/category/6100/Home');
  await see('listing-item-0-ID').waitFor();
  await page.mouse.move(195, 500);
  const retry = page.getByText('Try again', { exact: true });
  while (!(await retry.isVisible())) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(100);
  }
  await retry.tap();
  await scrollTo(shopper, 'listing-item-20-ID');
});
