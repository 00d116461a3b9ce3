/*
 * Checks which of its states `Loaded` draws for a given query, and that a failure offers a working
 * retry. The queries are plain objects, so no request is made. Importing 'locales' comes first
 * because the failure cases look for translated words.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import 'locales';

import { Text } from '../../atoms/Text';
import { Loaded } from './Loaded';

/**
 * The casts widen the types, so that the cases can put in a string or an error.
 */
const waiting = { data: undefined as string | undefined, error: null as unknown, isFetching: true, refetch: jest.fn() };
/**
 * The spread copies the reference to `refetch`, so both queries share one mock.
 */
const failed = { ...waiting, error: new Error('Network request failed'), isFetching: false };

const show = (query: typeof waiting, failure?: 'screen' | 'section' | 'button') =>
  render(
    <Loaded query={query} failure={failure} skeleton={<Text>waiting</Text>}>
      {(answer) => <Text>{`answer: ${answer}`}</Text>}
    </Loaded>,
  );

it.each([
  ['its skeleton until the first answer', waiting, 'waiting'],
  ['an empty answer', { ...waiting, data: '', isFetching: false }, 'answer: '],
  ['the last answer while it is asked for again', { ...waiting, data: 'old' }, 'answer: old'],
  ['the last answer when it could not be refreshed', { ...failed, data: 'old' }, 'answer: old'],
])('shows %s, and nothing else', (_, query, text) => {
  show(query);
  // The pattern matches any text with at least one character, so a skeleton or an error left
  // beside the answer would raise the count above one.
  expect(screen.getAllByText(/./)).toHaveLength(1);
  expect(screen.getByText(text)).toBeTruthy();
});

it.each(['screen', 'section', 'button'] as const)('a failed %s tells why and asks again', (failure) => {
  // The mock outlives each case; without clearing it, the second size would count two calls.
  failed.refetch.mockClear();
  show(failed, failure);
  expect(screen.getByText('Network Error')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(failed.refetch).toHaveBeenCalledTimes(1);
});
