import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gqlClient, queryClient, useAvailabilityQuery, useProductDetailQuery } from 'core-api';

import { renderScreen } from '../../sample-shop/renderScreen';
import { visitShop } from '../../sample-shop/visitShop';
import { ProductDetail } from './ProductDetail';

const JERSEY = '112011';

visitShop();

/** The shop's answers, each to be let through: until then the question waits. */
function holdAnswers() {
  const waiting: Record<string, () => void> = {};
  const { request } = gqlClient;
  jest.spyOn(gqlClient, 'request').mockImplementation((options) => {
    const { document } = options as unknown as { document: string };
    const name = /query (\w+)/.exec(document)?.[1] ?? '';
    return new Promise((resolve) => {
      waiting[name] = () => resolve(request(options as never));
    });
  });
  return (name: string) => act(async () => waiting[name]?.());
}

const open = (productId: string) => renderScreen(ProductDetail, { productId, stack: 'Home' });

afterEach(() => jest.restoreAllMocks());

it('sells no jersey before it can ask for the print', async () => {
  const answer = holdAnswers();
  open(JERSEY);
  await answer('availability');
  await waitFor(() => expect(queryClient.getQueryData(useAvailabilityQuery.getKey({ id: JERSEY }))).toBeDefined());
  expect(screen.queryByTestId('add-to-cart-ID')).toBeNull();

  await answer('productDetail');
  await screen.findByTestId('add-to-cart-ID');
  screen.getByText('Select player');
});

it('says of a product that is no longer sold that there is nothing to try again', async () => {
  open('999999');
  await screen.findByText('We can’t find this page');
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

it('reviews that did not come are no missing reviews, and can be asked for again', async () => {
  const { request } = gqlClient;
  const asked = jest.spyOn(gqlClient, 'request').mockImplementation((options) => {
    const { document } = options as unknown as { document: string };
    return document.includes('query productRating') ? Promise.reject(new Error('No')) : request(options as never);
  });
  open('106013');
  const retry = await screen.findByText('Try again');
  asked.mockRestore();
  fireEvent.press(retry);
  await screen.findByText('Show more');
});

it('a product stays when it is asked for again in vain', async () => {
  open('106013');
  await screen.findByTestId('product-name-ID');
  jest.spyOn(gqlClient, 'request').mockRejectedValue(new Error('No'));
  const queryKey = useProductDetailQuery.getKey({ id: '106013' });
  await act(() => queryClient.refetchQueries({ queryKey }));
  expect(queryClient.getQueryState(queryKey)?.status).toBe('error');
  screen.getByTestId('product-name-ID');
});
