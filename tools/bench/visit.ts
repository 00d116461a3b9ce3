import type { BrowserContext, CDPSession, Page } from 'playwright-core';

const SLOWDOWN = 4;

export interface Visit {
  page: Page;
  session: CDPSession;
  /** The page's clock, in milliseconds, at the first frame with something that fits the selector. */
  see: (selector: string) => Promise<number>;
  /** Milliseconds from the page's start until something fits the selector. */
  open: (path: string, selector: string) => Promise<number>;
  /** Milliseconds from the touch of a piece, by its test id, until something fits the selector that didn't before. */
  tap: (testId: string, selector: string) => Promise<number>;
}

/** The page's clock at the first frame with something that fits the selector. Covered screens are there, too, but unseen. */
async function see(page: Page, selector: string) {
  const look = (wanted: string) => {
    const found = Array.from(document.querySelectorAll(wanted));
    return found.some((piece) => piece.checkVisibility({ visibilityProperty: true })) && performance.now();
  };
  const seen = await page.waitForFunction(look, selector, { polling: 'raf' });
  return Number(await seen.jsonValue());
}

/** A page of its own for one measure, at a quarter of this machine's speed. */
export async function startVisit(context: BrowserContext, origin: string): Promise<Visit> {
  const page = await context.newPage();
  // The TypeScript runner names functions by a helper, which pages don't have.
  await page.addInitScript('globalThis.__name = (it) => it');
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return {
    page,
    session,
    see: (selector) => see(page, selector),
    open: async (path, selector) => {
      await page.goto(origin + path, { waitUntil: 'commit' });
      return see(page, selector);
    },
    tap: async (testId, selector) => {
      const touched = page.evaluate(
        () =>
          new Promise<number>((resolve) => {
            addEventListener('pointerdown', ({ timeStamp }) => resolve(timeStamp), { once: true, capture: true });
          }),
      );
      const piece = page.getByTestId(testId).locator('visible=true').first();
      const [seen, start] = await Promise.all([see(page, selector), touched, piece.tap()]);
      return seen - start;
    },
  };
}
