import { render, screen, waitFor } from '@testing-library/react-native';
import { type CartQuery, gqlClient, QueryClient, queryClient, useCartQuery } from 'core-api';

import { Badges } from './Badges';

it('counts all pieces in the cart, and none once the shop has no cart any more', async () => {
  const queryKey = useCartQuery.getKey();
  const noCart = { response: { errors: [{ message: 'No cart', extensions: { code: 'EMPTY_CART' } }] } };
  jest.spyOn(gqlClient, 'request').mockRejectedValue(noCart);
  queryClient.setQueryData<CartQuery>(queryKey, { cart: { items: [{ quantity: 2 }, { quantity: 3 }] } } as CartQuery);
  render(
    <QueryClient>
      <Badges.Cart />
    </QueryClient>,
  );
  expect(screen.getByText('5')).toBeTruthy();
  void queryClient.invalidateQueries({ queryKey });
  await waitFor(() => expect(screen.queryByText('5')).toBeNull());
});
