// Checks that monitoring follows the shop's active features: on, off once another feature takes
// the place, and on again. The features are written straight into the query cache, which redraws
// the provider.
jest.mock('core-config', () => jest.requireActual('../../packages/core-services/src/stagingConfig').default);

import { act, render, waitFor } from '@testing-library/react-native';
import { QueryClient, queryClient, useActiveFeaturesQuery } from 'core-api';

import { DatadogProvider } from './DatadogProvider';

/** What the server of the chosen shop wants. */
const choose = (...activeFeatures: string[]) =>
  act(() => void queryClient.setQueryData(useActiveFeaturesQuery.getKey(), { activeFeatures }));

/**
 * Earlier calls stay recorded, so the last one counts. The provider does not await starting or
 * stopping, hence the waiting.
 */
const expectMonitoring = (isAllowed: boolean) =>
  waitFor(() =>
    expect(__services.calls.findLast(({ name }) => name === 'monitoring.setConsent')?.args).toEqual([isAllowed]),
  );

it('monitors only while a shop is open that asks for it', async () => {
  choose('MOBILE_APP_DATADOG');
  render(
    <QueryClient>
      <DatadogProvider>{null}</DatadogProvider>
    </QueryClient>,
  );
  await expectMonitoring(true);
  choose('FAST_CHECKOUT');
  await expectMonitoring(false);
  choose('MOBILE_APP_DATADOG');
  await expectMonitoring(true);
});
