import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { gqlClient, QueryClient, queryClient } from 'core-api';
import { wait } from 'core-utils';
import 'locales';

import { CartItem } from './CartItem';

afterEach(() => {
  jest.restoreAllMocks();
  queryClient.clear();
});

it.each([
  ['add two pieces', 'Amount +1', [3, 4]],
  ['take one away and never the line', 'Amount −1', [1]],
])('two taps before the next drawing %s', async (_, name, quantities) => {
  const request = jest.spyOn(gqlClient, 'request').mockResolvedValue({});
  render(
    <QueryClient>
      <NavigationContainer>
        <CartItem variantId="9" count={2} />
      </NavigationContainer>
    </QueryClient>,
  );
  const { onClick } = screen.getByRole('button', { name }).props;
  await act(async () => {
    onClick({ stopPropagation() {} });
    onClick({ stopPropagation() {} });
    // The line hears of the last answer, too.
    await wait(20);
  });
  expect(request.mock.calls.map(([{ variables }]) => variables)).toEqual(
    quantities.map((quantity) => ({ input: { variant: '9', quantity } })),
  );
});
