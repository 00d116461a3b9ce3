import { journey } from './journey';

journey(
  'a search follows its last word, leads where the shop says, and says when it finds nothing',
  async (shopper) => {
    const { page, open, knowTheApp, shopAnswers } = shopper;
    await knowTheApp();
    await open('/home/search/HomeSearch');
    const field = page.getByRole('textbox').locator('visible=true').first();

    await shopAnswers({ operation: 'suggest', variables: { query: 'velmora' }, delay: 1500 });
    const asked = page.waitForRequest((request) => Boolean(request.postData()?.includes('velmora')));
    const late = page.waitForResponse((answer) => Boolean(answer.request().postData()?.includes('velmora')));
    await field.fill('velmora');
    await asked;
    await field.fill('halvrik');
    const found = page.getByRole('button', { name: /halvrik/i }).first();
    await found.waitFor();
    await late;
    await found.waitFor();

    await field.fill('white sneakers');
    await field.press('Enter');
    await page.waitForURL('**/category/**');

    await open('/home/search/HomeSearch');
    await field.fill('zxqw');
    await field.press('Enter');
    await page.waitForURL('**/search/**');
    await page.getByText('0 items').waitFor();
  },
);

journey('a brand is found in the index by its first letters', async ({ page, open, knowTheApp }) => {
  await knowTheApp();
  await open('/brands');
  await page.getByRole('textbox').locator('visible=true').first().fill('halv');
  await page.getByText('Halvrik', { exact: true }).last().tap();
  await page.waitForURL('**/brand/**');
});
