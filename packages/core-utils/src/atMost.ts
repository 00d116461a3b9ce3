import { Logger } from './logger';

/** Waits for the work, but not longer than this. Late work goes on behind; a failure is reported. */
export const atMost = (milliseconds: number, work: Promise<unknown>): Promise<unknown> =>
  Promise.race([work, new Promise((resolve) => setTimeout(resolve, milliseconds))]).catch(
    Logger.sentry.captureException,
  );
