import { Location } from 'core-services';
import { Logger } from 'core-utils';

/** The web checkout offers pickup points near the shopper. Two decimals, about a kilometre, are enough for that. */
const round = (degrees: number) => Number(degrees.toFixed(2));

async function readPosition() {
  const permission = await Location.getPermission();
  if (!permission) return '';
  if (permission !== 'granted' && !(await Location.requestPermission())) return '';
  const position = await Location.getPosition();
  if (!position) return '';
  const { latitude, longitude } = position;
  if (latitude && longitude) return `?lat=${round(latitude)}&lon=${round(longitude)}`;
  Logger.sentry.captureMessage('Cart position is not defined');
  return '';
}

export const createWebCheckoutUrl = async (publicShopUrl: string) =>
  `${publicShopUrl.replace(/\/*$/, '/')}order/2${await readPosition()}`;
