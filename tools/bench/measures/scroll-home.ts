import type { Measure } from '../measure';
import { OPEN_HOME } from '../pieces';
import type { Visit } from '../visit';

const FRAME = 1000 / 60;

/** The share of frames that a long scroll loses, counted only while the page moves: standing frames are never late. */
async function loseFrames({ page, session }: Visit) {
  // What follows the first screen is drawn by then.
  await page.waitForTimeout(2000);
  const length = await page.evaluate(() => {
    const lists = [...document.querySelectorAll('div')];
    const rest = (list: Element) => list.scrollHeight - list.clientHeight;
    const list = lists.reduce((longest, it) => (rest(it) > rest(longest) ? it : longest));
    const moves: number[] = [];
    Object.assign(window, { moves });
    let offset = list.scrollTop;
    const count = (now: number) => {
      if (list.scrollTop !== offset) moves.push(now);
      offset = list.scrollTop;
      requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
    return rest(list);
  });
  await session.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -length, speed: 2400 });
  const moves = await page.evaluate(() => (window as unknown as { moves: number[] }).moves);
  const shown = moves.length - 1;
  const due = Math.round(((moves[shown] ?? 0) - (moves[0] ?? 0)) / FRAME);
  return (100 * Math.max(0, due - shown)) / due;
}

export default {
  name: 'Frames lost while the home page scrolls',
  unit: '%',
  async take(visit) {
    await visit.open('/', OPEN_HOME);
    return loseFrames(visit);
  },
  async takeBare(visit) {
    await visit.open('/list', '[data-testid="bare"]');
    return loseFrames(visit);
  },
  aim: () => 1,
} satisfies Measure;
