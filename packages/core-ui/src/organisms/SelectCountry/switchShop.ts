import { gqlClient } from 'core-api';
import { Config, shops } from 'core-config';
import type { RouteName } from 'core-routes';
import { analyticsScreensMap, Brevo, Firebase, setAffiliateCookie } from 'core-services';
import { useUserStore } from 'core-stores';
import { atMost, createApiUrl, formatCasePair, getDeviceLocale, Logger } from 'core-utils';
import { i18n } from 'locales';

import { createShop, SHOP_FALLBACK, type ValidShop } from './createShop';

export interface ShopChange {
  language: string;
  shopId: string;
}

/** The name by which analytics knows the screen where a shop was offered or picked. */
const screenOf = (location?: RouteName) => (location && analyticsScreensMap[location]?.screenType) || null;

const logSelection = (language: string, location?: RouteName) =>
  Firebase.Analytics.logEvent('country_select', {
    country_language: formatCasePair(language),
    location: screenOf(location),
  });

/** The outside services hear of a change over the network, which the shopper need not wait for any longer. */
const PATIENCE = 1500;

/** The shop is changed already by then: what fails here is reported, and the shopper goes on. */
const finish = (effects: Promise<unknown>[]) => atMost(PATIENCE, Promise.all(effects));

/** Moves the whole app to another shop. Every request from the first moment on goes there. */
export async function switchShop(shop: ValidShop, location?: RouteName): Promise<ShopChange> {
  gqlClient.setEndpoint(createApiUrl(shop.url));
  useUserStore.getState().setShop(createShop(shop));
  await finish([
    i18n.changeLanguage(shop.language),
    Brevo.setLocale(shop.language),
    Brevo.setCountry(shop.countryName ?? ''),
    Brevo.setCurrency(shop.currency),
    logSelection(shop.language, location),
    setAffiliateCookie(shop.url),
  ]);
  return { language: shop.language, shopId: shop.id };
}

/** Takes the choice of a shop back. */
export async function leaveShop(location?: RouteName): Promise<ShopChange> {
  const language = getDeviceLocale();
  gqlClient.setEndpoint(Config.API_URL);
  useUserStore.getState().setShop(SHOP_FALLBACK);
  await finish([i18n.changeLanguage(language), logSelection(language, location), Brevo.setLocale(language)]);
  return { language, shopId: shops.en.id };
}

/** Opens the shop that the server suggests for this phone, without asking. */
export function adoptShop(shop: ValidShop, location?: RouteName) {
  i18n.changeLanguage(shop.language).catch(Logger.sentry.captureException);
  gqlClient.setEndpoint(createApiUrl(shop.url));
  useUserStore.getState().setShop(createShop(shop));
  Firebase.Analytics.logEvent('country_selection_open', {
    country_language_offered: formatCasePair(shop.language),
    location: screenOf(location),
  });
}
