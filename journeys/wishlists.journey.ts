import { journey, type Shopper } from './journey';
import { enterAs } from './steps';

const NAME = 'Summer';
const NEW_NAME = 'Late summer';

/** What a shopper does with lists, each operation once, or twice when the shop refuses the first time. */
async function keepLists(shopper: Shopper, isRefusedFirst: boolean) {
  const { page, see, shopAnswers, expectErrors } = shopper;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().tap();
  const tick = (name: string, checked: boolean) => page.getByRole('checkbox', { name, checked });
  const choose = (name: string) => page.getByRole('menuitem', { name }).tap();
  const name = see('input-name-ID');
  /** A field that still slides in would drag the page along. */
  const type = async (text: string) => {
    await page.locator('[data-testid="input-name-ID"]:focus').waitFor();
    await name.fill(text);
  };

  /** `undone` is seen once the refused operation has been taken back. */
  async function act(operation: string, action: () => Promise<void>, undone: () => Promise<void>) {
    if (isRefusedFirst) {
      const refusal = page.getByText(`No ${operation}`);
      await shopAnswers({ operation, errors: [{ message: `No ${operation}` }], times: 1 });
      await action();
      await refusal.first().waitFor();
      await undone();
      await refusal.first().waitFor({ state: 'detached' });
    }
    await action();
  }

  if (isRefusedFirst) expectErrors(/Failed to load resource/);
  await enterAs(shopper, 'alex@example.com', '/category/6100');
  await page
    .getByRole('button', { name: /^Wishlist, / })
    .nth(1)
    .tap();

  const saved = page.getByText('Saved in the list');
  await act(
    'customerListAddProduct',
    () => tick('Birthday', false).tap(),
    () => tick('Birthday', false).waitFor(),
  );
  await saved.waitFor();
  await press('Back');
  await tick('Birthday', true).waitFor();
  await tick('One day', false).tap();
  await saved.waitFor();
  await press('Back');
  await tick('One day', true).waitFor();

  await press('Add');
  await type(NAME);
  await act(
    'customerListCreate',
    () => press('Create'),
    async () => {
      if ((await name.inputValue()) !== NAME) throw new Error('The name is gone');
    },
  );
  await saved.waitFor();
  await press('Close');
  await saved.waitFor({ state: 'detached' });

  await see('tab-wishlist-ID').tap();
  await page.getByText(NAME, { exact: true }).last().tap();
  const openMenu = () => page.locator('[aria-expanded]').locator('visible=true').first().tap();
  const title = (text: string) => page.getByRole('heading', { name: text, exact: true });
  await title(NAME).waitFor();
  await act(
    'customerListUpdate',
    async () => {
      await openMenu();
      await choose('Rename');
      await type(NEW_NAME);
      await press('Save');
      await name.waitFor({ state: 'detached' });
    },
    () => title(NAME).waitFor(),
  );
  await title(NEW_NAME).waitFor();

  await openMenu();
  await choose('Share');
  await page.getByText(/\/list\//).waitFor();
  await press('Close');

  const product = page.getByText('...', { exact: true });
  await act(
    'customerListRemoveProduct',
    async () => {
      await product.tap();
      await choose('Delete');
    },
    () => product.waitFor(),
  );
  await page.getByText('Your wishlist is empty').locator('visible=true').first().waitFor();

  const row = page.getByText(NEW_NAME, { exact: true }).locator('visible=true');
  const otherRow = page.getByText('Birthday', { exact: true }).locator('visible=true');
  await act(
    'customerListDelete',
    async () => {
      if (await otherRow.count()) await row.tap();
      await title(NEW_NAME).waitFor();
      await openMenu();
      await choose('Delete');
      await press('Delete');
      await otherRow.waitFor();
    },
    () => row.waitFor(),
  );
  await row.waitFor({ state: 'detached' });
}

journey('a product goes into two wishlists and a new one, which is renamed, shared, emptied and deleted', (shopper) =>
  keepLists(shopper, false),
);

journey('wishlists show what the shop holds, also when it refuses each change once', (shopper) =>
  keepLists(shopper, true),
);

journey('a wishlist of somebody else opens by its link, and its products can be saved', async (shopper) => {
  const { page, shopAnswers, expectErrors } = shopper;
  expectErrors(/Failed to load resource/);
  // The app asks twice by itself.
  await shopAnswers({ operation: 'wishlistDetail', errors: [{ message: 'Not now' }], times: 2 });
  await enterAs(shopper, 'alex@example.com', '/home/inspiration/detail/inspiration-1/Home');
  await page.getByRole('button', { name: 'Try again' }).tap();
  await page.getByText('@mirka.walks').first().waitFor();
  await page
    .getByRole('button', { name: /^Wishlist, / })
    .first()
    .tap();
  await page.getByRole('checkbox', { name: 'Birthday' }).waitFor();
});
