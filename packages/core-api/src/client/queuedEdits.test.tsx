import { useMutation } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useUserStore } from 'core-stores';
import { wait } from 'core-utils';

import { queryClient } from './cache';
import { QueryClient } from './QueryClient';
import { createQueuedEdits } from './queuedEdits';

const KEY = ['letters'];
const edits = createQueuedEdits<string>('letters', KEY);
const shown = () => queryClient.getQueryData(KEY);

/** Each letter is added at once, and answered by the test. */
function openEditor() {
  const answers: Record<string, { agree: () => void; refuse: (error: Error) => void }> = {};
  const { result } = renderHook(
    () =>
      useMutation({
        scope: edits.scope,
        mutationFn: (letter: string) =>
          new Promise<void>((agree, refuse) => {
            answers[letter] = { agree, refuse };
          }),
        onMutate: (letter) => edits.edit((letters) => letters + letter),
        onSuccess: (_, letter) => edits.confirm((letters) => letters + letter),
        onError: edits.takeBack,
        onSettled: edits.settle,
      }),
    { wrapper: QueryClient },
  );
  const answer = async (letter: string, isRefused = false) => {
    await waitFor(() => expect(answers[letter]).toBeDefined());
    await act(async () => (isRefused ? answers[letter]?.refuse(new Error('No')) : answers[letter]?.agree()));
  };
  const press = (letter: string) => act(async () => result.current.mutate(letter));
  return { press, answer };
}

beforeEach(() => queryClient.setQueryData(KEY, '-'));

it.each([
  ['the first', ['b'], '-b'],
  ['the last', ['a'], '-a'],
  ['neither', ['a', 'b'], '-ab'],
])('keeps what the server has agreed to when it refuses %s of two quick edits', async (_, agreed, left) => {
  const { press, answer } = openEditor();
  await press('a');
  await press('b');
  expect(shown()).toBe('-ab');
  await answer('a', !agreed.includes('a'));
  await answer('b', !agreed.includes('b'));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(shown()).toBe(left);
});

it('keeps all that the server has answered with, also when an older question is answered late', async () => {
  const queryFn = () => wait(20).then(() => 'old');
  const question = queryClient.fetchQuery({ queryKey: KEY, queryFn, staleTime: 0 });
  const mutationFn = async () => 'new';
  const options = { scope: edits.scope, mutationFn, onSuccess: edits.replace };
  await queryClient.getMutationCache().build(queryClient, options).execute(undefined);
  await question;
  await wait(30);
  expect(shown()).toBe('new');
});

it('gives the next customer nothing of the last one', async () => {
  const { press, answer } = openEditor();
  await press('a');
  act(() => useUserStore.setState({ endedSessions: 1 }));
  queryClient.setQueryData(KEY, 'next');
  await answer('a', true);
  expect(shown()).toBe('next');
});
