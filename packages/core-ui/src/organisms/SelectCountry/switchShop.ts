import { gqlClient } from 'core-api';
import { Config, shops } from 'core-config';
import type { RouteName } from 'core-routes';
import { analyticsScreensMap, Brevo, Firebase, setAffiliateCookie } from 'core-services';
import { type ShopRecord, useFiltersStore, useGiftGuideStore, usePickupPointsStore, useUserStore } from 'core-stores';
import { atMost, formatCasePair, getDeviceLocale, Logger } from 'core-utils';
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

function enterShop(shop: ShopRecord) {
  gqlClient.setEndpoint(shop.shopUrl ?? Config.API_URL);
  useUserStore.getState().setShop(shop);
}

/** A limit of 100 euros is none of 100 crowns, and nobody has a parcel delivered to the country before. */
function forgetChoices() {
  useFiltersStore.reset();
  useGiftGuideStore.reset();
  usePickupPointsStore.reset();
  useUserStore.getState().setHasSelectedCountry(false);
}

/**
 * Moves the whole app to another shop. Every request from the first moment on goes there. Where `prepare` fails, which is
 * the first thing to happen in the new shop, the app is back in the old one.
 */
export async function switchShop(
  shop: ValidShop,
  location?: RouteName,
  prepare?: () => Promise<unknown>,
): Promise<ShopChange> {
  const former = useUserStore.getState();
  enterShop(createShop(shop));
  try {
    await prepare?.();
  } catch (error) {
    enterShop(former);
    throw error;
  }
  forgetChoices();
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
  enterShop(SHOP_FALLBACK);
  forgetChoices();
  await finish([i18n.changeLanguage(language), logSelection(language, location), Brevo.setLocale(language)]);
  return { language, shopId: shops.en.id };
}

/** Opens the shop that the server suggests for this phone, without asking. */
export function adoptShop(shop: ValidShop, location?: RouteName) {
  i18n.changeLanguage(shop.language).catch(Logger.sentry.captureException);
  enterShop(createShop(shop));
  Firebase.Analytics.logEvent('country_selection_open', {
    country_language_offered: formatCasePair(shop.language),
    location: screenOf(location),
  });
}
