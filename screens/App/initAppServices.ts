import { gqlClient, requestMiddleware, responseMiddleware } from 'core-api';
import { watchSessions } from 'core-hooks';
import { AppsFlyer, Facebook, Firebase, Google, Sentry, Splash } from 'core-services';
import { useAppsflyerStore, useCampaignsStore, useUserStore } from 'core-stores';
import { getDeviceLocale, Logger } from 'core-utils';
import { maybeCompleteAuthSession } from 'expo-web-browser';
import { i18n } from 'locales';
import { fetchHomePage } from 'screens/AppLoader/usePrefetchQueries';

/** Starts the outside services and readies the client, before anything is drawn. Waits for none of them. */
export function initAppServices() {
  Google.init();
  Sentry.init();
  Facebook.initializeSDK();
  void Splash.preventAutoHideAsync();
  maybeCompleteAuthSession();
  Firebase.Analytics.setConsent();

  const { setParams } = useAppsflyerStore.getState();
  AppsFlyer.onInstallConversionFailure();
  AppsFlyer.deepLinkListener(setParams);
  AppsFlyer.onInstallConversionData(setParams);
  AppsFlyer.initAppsFlyer();

  gqlClient.requestConfig.requestMiddleware = requestMiddleware;
  gqlClient.requestConfig.responseMiddleware = responseMiddleware;

  watchSessions();

  // Closed stripes show again at the next start, for as long as the server sends them.
  useCampaignsStore.getState().resetPromoStripes();

  const { introductionSeen, language, shopUrl } = useUserStore.getState();
  if (shopUrl) gqlClient.setEndpoint(shopUrl);
  i18n.changeLanguage(language ?? getDeviceLocale()).catch(Logger.sentry.captureException);

  // Its answer is there by the time that the home page is drawn.
  if (introductionSeen) void fetchHomePage();
}
