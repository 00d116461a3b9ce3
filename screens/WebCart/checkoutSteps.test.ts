// Checks how step numbers are read from addresses and which of them reach analytics, with the
// staging config in place of the real one.
jest.mock('core-config', () => jest.requireActual('../../packages/core-services/src/stagingConfig').default);

import { extractOrderPosition, logAnalyticsEvents } from './checkoutSteps';

const SHOP = 'https://www.trovana-cz.example/cs';

// The fourth address holds '/order/' twice, splits into three pieces and so has no step.
it.each([
  [`${SHOP}/order/2?lat=50`, 2],
  [`${SHOP}/order/3/address`, 3],
  [`${SHOP}/order/delivery`, undefined],
  [`${SHOP}/order/2?from=/order/3`, undefined],
  [SHOP, undefined],
])('%s is step %s', (address, step) => expect(extractOrderPosition(address)).toBe(step));

it('a step is reported once, and steps that the app doesn’t know never', async () => {
  // The three calls below leave one event: the second repeats its address, and 7 has no name.
  const screens = () => __services.calls.filter(({ args }) => args.includes('screen_view')).length;
  await logAnalyticsEvents(`${SHOP}/order/2`, undefined);
  await logAnalyticsEvents(`${SHOP}/order/2`, `${SHOP}/order/2`);
  await logAnalyticsEvents(`${SHOP}/order/7`, `${SHOP}/order/2`);
  expect(screens()).toBe(1);
});
