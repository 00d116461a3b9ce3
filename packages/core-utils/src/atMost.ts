import { Logger } from './logger';

/**
 * Waits for the work, but not longer than this, and gives its answer if it came in time. Late work goes on behind. A failure
 * is reported, also a late one.
 */
export async function atMost<Answer>(milliseconds: number, work: Promise<Answer>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  const reported = work.catch((error) => {
    Logger.sentry.captureException(error);
    return undefined;
  });
  const answer = await Promise.race([reported, patience]);
  clearTimeout(timer);
  return answer;
}
