// What phones have a back handler for, in a browser: "back" and Escape close what lies on top and leave the page alone.

/** What is open, the last one on top. */
const open = new Set<() => void>();

/** Missing in browsers that tell of "back" too late. What is open leaves with its page there. */
const { navigation } = globalThis as { navigation?: Navigation };

const getIndex = () => navigation?.currentEntry?.index ?? 0;

/**
 * Browsers let nobody be kept from leaving the app, and beneath the page that it was opened at is no other one of it. So
 * that page gets a double beneath itself.
 */
function layDouble() {
  if (!navigation || navigation.entries()[getIndex() - 1]?.sameDocument) return;
  navigation.updateCurrentEntry({ state: { isDouble: true } });
  history.pushState(history.state, '');
}

navigation?.addEventListener('navigate', (event) => {
  const { navigationType, userInitiated, cancelable, destination } = event;
  // The app's own moves through the history are not the shopper's.
  const isBackPress = navigationType === 'traverse' && userInitiated && destination.index === getIndex() - 1;
  if (!isBackPress || !cancelable) return;
  const close = [...open].at(-1);
  const isDouble = (destination.getState() as { isDouble?: boolean } | undefined)?.isDouble;
  if (!close && !isDouble) return;
  event.preventDefault();
  // Journeys wait for the browser to have gone somewhere.
  history.replaceState(history.state, '');
  if (close) close();
  // The browser counts from where it was going until it knows that it stays.
  else setTimeout(() => history.go(-2));
});

const closeByEscape = ({ key }: KeyboardEvent) => {
  if (key === 'Escape') [...open].at(-1)?.();
};
// Text fields keep their keys to themselves.
globalThis.addEventListener?.('keydown', closeByEscape, { capture: true });

/** For what has just opened. Gives what is to be called once it has closed. */
export function closeInBrowser(close: () => void) {
  layDouble();
  open.add(close);
  return () => void open.delete(close);
}
