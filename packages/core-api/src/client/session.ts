import { useUserStore } from 'core-stores';

let session = 0;

/**
 * Counts sign-ins, sign-outs and changes of shop. An answer to a request of an earlier session says nothing about who is
 * signed in now: a guest's late answer would sign a fresh login out, a customer's would undo a logout.
 */
export const getSession = () => session;

export function beginSession() {
  session += 1;
}

useUserStore.subscribe((state, previous) => {
  if (state.authState !== previous.authState) beginSession();
});
