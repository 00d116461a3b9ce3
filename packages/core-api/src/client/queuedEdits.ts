import type { Mutation, QueryKey } from '@tanstack/react-query';

import { queryClient } from './cache';
import { rememberVisit } from './session';

type IsOwn = (mutation: Pick<Mutation, 'options'>) => boolean;

const isOf =
  (id: string): IsOwn =>
  ({ options }) =>
    options.scope?.id === id;

/**
 * Edits of a cached answer that show at once. The server gets them one after another, in the order of the presses, and
 * when the last one has ended the answer is what the server holds, whatever it has refused. `isOwn` tells which of those in
 * the queue edit this answer; without it all do.
 */
export function createQueuedEdits<Data>(id: string, queryKey: QueryKey, isOwn = isOf(id)) {
  /** What the server has confirmed last, for as long as the cached answer runs ahead of it. */
  let confirmed: Data | undefined;
  let isOver = rememberVisit();
  let hasRefused = false;
  const count = () => queryClient.isMutating({ predicate: isOwn });
  // While a later edit is under way, the answer already shows that one and must not flip back in between.
  const isLast = () => count() === 1;
  const forget = () => {
    confirmed = undefined;
    hasRefused = false;
  };
  const showConfirmed = () => {
    // What the next customer or shop shows is theirs.
    if (isOver()) forget();
    if (isLast() && hasRefused && confirmed) queryClient.setQueryData<Data>(queryKey, (shown) => shown && confirmed);
  };

  return {
    /** For the options of every mutation that belongs here. */
    scope: { id },
    isOwn,
    /** Before the request: gives the answer as it was shown. */
    async edit(change: (shown: Data) => Data) {
      await queryClient.cancelQueries({ queryKey });
      const shown = queryClient.getQueryData<Data>(queryKey);
      if (!shown) return;
      if (isOver()) forget();
      if (!confirmed) {
        confirmed = shown;
        isOver = rememberVisit();
      }
      queryClient.setQueryData(queryKey, change(shown));
      return shown;
    },
    /** The server has agreed: to the edit, or with an answer of its own. */
    confirm(change: (held: Data) => Data) {
      if (confirmed) confirmed = change(confirmed);
    },
    /** The server has answered with all that it holds. It is shown, unless a later edit already is, and need not be asked. */
    replace(answer: Data) {
      if (confirmed) confirmed = answer;
      if (!isLast()) return;
      // What was asked for before would come back as it was.
      void queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData<Data>(queryKey, answer);
      forget();
    },
    /** The server has refused the edit. It goes from the answer at once, or with the last of those under way. */
    takeBack() {
      hasRefused = true;
      showConfirmed();
    },
    /** After the request: asks the server how things stand, once nothing more is on its way. */
    async settle() {
      if (!isLast()) return;
      // The server may not be there to be asked.
      showConfirmed();
      forget();
      await queryClient.invalidateQueries({ queryKey });
    },
    /** Ends when the server has answered all edits, and tells whether it has agreed to them. */
    waitForAll: () =>
      new Promise<boolean>((resolve) => {
        if (count() === 0) return resolve(true);
        let hasAgreed = true;
        const stop = queryClient.getMutationCache().subscribe((event) => {
          if (event.type === 'updated' && event.action.type === 'error' && isOwn(event.mutation)) hasAgreed = false;
          if (count() > 0) return;
          stop();
          resolve(hasAgreed);
        });
      }),
  };
}
