import { cookieJar, createCookie, Firebase } from 'core-services';
import { useUserStore } from 'core-stores';
import { Logger } from 'core-utils';

const setCookie = (address: string, name: string, value: string | number) =>
  cookieJar.set(address, createCookie(name, value));

export async function setAnalyticsSession() {
  const { publicShopUrl } = useUserStore.getState();
  if (!publicShopUrl) {
    Logger.sentry.captureMessage('Set analytics session failed - publicShopUrl is null');
    return;
  }
  const session = await Firebase.Analytics.getAnalyticsSession();
  if (!session) {
    await setCookie(publicShopUrl, 'X-App-Platform', 'android');
    return;
  }
  const cookies = Object.entries({ ...session, 'X-App-Platform': 'android' });
  try {
    await Promise.all(cookies.map(([name, value]) => value && setCookie(publicShopUrl, name, value)));
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

/** Writes the cookies by which the shop's web pages join the app's analytics session. */
export const useSetAnalyticsSession = () => setAnalyticsSession;
