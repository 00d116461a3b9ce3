import { Logger } from 'core-utils';

/** Answers with nothing when the secure store fails: a null from it means that it holds nothing. */
export function attempt<TResult>(action: () => TResult) {
  try {
    return action();
  } catch (error) {
    Logger.sentry.captureException(error, { tags: { scope: 'secure-storage' } });
    return undefined;
  }
}
