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

/** With one finger, from the upper half of the screen. */
export async function pullDown({ page }: Shopper) {
  // The browser's driver may have scrolled to what it pressed last.
  await page.evaluate(() => {
    for (const element of document.elementsFromPoint(195, 200)) element.scrollTop = 0;
  });
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: heights.map((y) => ({ x: 195, y })) });
  await touch('touchStart', 200);
  for (let y = 210; y <= 380; y += 10) await touch('touchMove', y);
  await touch('touchEnd');
}

/** Something with one size, which needs no choice. */
export async function putIntoCart({ page, see, open }: Shopper) {
  await open('/product/detail/103041');
  await see('size-picker-one-ID').getByText('OS').waitFor();
  await see('add-to-cart-ID').tap();
  await page.getByText('The product was added to your cart').waitFor();
}

/** Leaves the filled cart for the checkout. */
export async function startOrder(shopper: Shopper) {
  await putIntoCart(shopper);
  await shopper.see('tab-cart-ID').tap();
  await shopper.see('continue-delivery-ID').tap();
}

/** Waits for the sheet that offers to order like last time: it rises, and its button rests at first. */
export async function seeLastOrder({ page }: Shopper) {
  const lowest = await page.getByRole('button', { name: 'Complete the order' }).elementHandle();
  await page.waitForFunction((button) => {
    const isFading = button?.getAnimations({ subtree: true }).length;
    return button && !isFading && button.getBoundingClientRect().bottom < innerHeight;
  }, lowest);
}

/** Starts the order of somebody who has ordered before, and is offered to do it like last time. */
export async function startOrderAgain(shopper: Shopper) {
  await startOrder(shopper);
  await seeLastOrder(shopper);
}

/** Fills in the checkout's contact form. */
export async function introduceGuest({ page, see }: Shopper, phone: string) {
  const type = (name: string, text: string) => see(`input-deliveryAddress.${name}-ID`).fill(text);
  await type('email', 'gina@example.com');
  await type('name.firstName', 'Gina');
  await type('name.lastName', 'Guest');
  await type('phone', phone);
  await see('input-deliveryAddress.location.street-ID').tap();
  await page.getByPlaceholder('Enter your location').fill('Main Street');
  await page.getByText('Main Street', { exact: true }).last().tap();
  await type('location.streetNumber', '5');
  await type('location.city', 'Dublin');
  await type('location.postcode', 'D02 XE80');
}
