import { getNextLook, hasChangedSince } from './releaseTimes';

const NOW = Date.parse('2026-06-01T12:00:00Z');
const at = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it.each([
  ['opens in five seconds', { status: 'COMING', openedAt: at(5), closedAt: at(900) }, 6000],
  ['should be open by now', { status: 'COMING', openedAt: at(-1), closedAt: at(900) }, 10_000],
  ['is open', { status: 'OPEN', openedAt: at(-60), closedAt: at(60) }, 61_000],
  ['opens next month', { status: 'COMING', openedAt: at(30 * 86_400) }, 3_600_000],
  ['should be over by now', { status: 'OPEN', openedAt: at(-60), closedAt: at(-1) }, 10_000],
  ['stays open beyond its end', { status: 'OPEN', openedAt: at(-900), closedAt: at(-90) }, false],
  ['never opened', { status: 'COMING', openedAt: at(-60), closedAt: at(-5) }, false],
  ['is over', { status: 'CLOSED', openedAt: at(-60), closedAt: at(-5) }, false],
  ['has no times', { status: 'OPEN' }, false],
])('a release that %s is looked at again in time', (_, release, wait) => {
  expect(getNextLook([release])).toBe(wait);
});

it('knows that a release has opened or closed since it was loaded', () => {
  const release = { openedAt: at(-60), closedAt: at(60) };
  expect(hasChangedSince([release], NOW - 120_000)).toBe(true);
  expect(hasChangedSince([release], NOW - 30_000)).toBe(false);
});
