import { Config } from 'core-config';
import { cookieJar } from 'core-services';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

const INTERVAL = 1000;

/** Logs which cookies the web views send, once a second. Their values can sign someone in and stay out of the log. */
export function useDebugCookies() {
  useEffect(() => {
    if (!Config.IS_DEVELOPMENT) return;
    const timer = setInterval(async () => {
      try {
        Logger.json(Object.keys(await cookieJar.getAll()));
      } catch {
        // The next tick reads again.
      }
    }, INTERVAL);
    return () => clearInterval(timer);
  }, []);
}
