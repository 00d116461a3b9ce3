import { Logger } from './logger';

/** Waits for the work, but not longer than this. Late work goes on behind. A failure is reported, also a late one. */
export async function atMost(milliseconds: number, work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise((resolve) => {
    timer = setTimeout(resolve, milliseconds);
  });
  await Promise.race([work.catch(Logger.sentry.captureException), patience]);
  clearTimeout(timer);
}
