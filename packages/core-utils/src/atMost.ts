import { Logger } from './logger';

/** Waits for the work, but not longer than this. Late work goes on behind; a failure is reported. */
export async function atMost(milliseconds: number, work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise((resolve) => {
    timer = setTimeout(resolve, milliseconds);
  });
  try {
    await Promise.race([work, patience]);
  } catch (error) {
    Logger.sentry.captureException(error);
  } finally {
    clearTimeout(timer);
  }
}
