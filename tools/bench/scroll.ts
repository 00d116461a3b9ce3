import type { Page } from 'playwright-core';

import type { Visit } from './visit';

const FRAME = 1000 / 60;
/** What follows the first screen is drawn by then, in milliseconds. */
const SETTLING = 2000;

/** The piece of the page that has most to scroll. */
const findList = (page: Page) =>
  page.evaluateHandle(() => {
    const rest = (piece: Element) =>
      getComputedStyle(piece).overflowY === 'auto' ? piece.scrollHeight - piece.clientHeight : 0;
    return [...document.querySelectorAll('div')].reduce((longest, it) => (rest(it) > rest(longest) ? it : longest));
  });

/** Scrolls a listing until so many pages of products have come, and back to its top. */
export async function loadPages({ page }: Visit, pages: number) {
  let last = 1;
  page.on('response', (response) => {
    last = Math.max(last, Number(/"page":(\d+)/.exec(response.request().postData() ?? '')?.[1] ?? 0));
  });
  const list = await findList(page);
  const scrollTo = (share: number) =>
    list.evaluate((it, to) => {
      it.scrollTop = to * it.scrollHeight;
    }, share);
  while (last < pages) {
    await scrollTo(1);
    await page.waitForTimeout(250);
  }
  await scrollTo(0);
}

/** The share of frames that a long scroll loses, counted only while the page moves: standing frames are never late. */
export async function loseFrames({ page, session }: Visit) {
  await page.waitForTimeout(SETTLING);
  const list = await findList(page);
  const length = await list.evaluate((it) => {
    const moves: number[] = [];
    Object.assign(window, { moves });
    let offset = it.scrollTop;
    const count = (now: number) => {
      if (it.scrollTop !== offset) moves.push(now);
      offset = it.scrollTop;
      requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
    return it.scrollHeight - it.clientHeight;
  });
  await session.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -length, speed: 2400 });
  const moves = await page.evaluate(() => (window as unknown as { moves: number[] }).moves);
  const shown = moves.length - 1;
  const due = Math.round(((moves[shown] ?? 0) - (moves[0] ?? 0)) / FRAME);
  return (100 * Math.max(0, due - shown)) / due;
}
