import { Config } from 'core-config';
import { Device } from 'core-theme';
import { Platform } from 'react-native';

const APPLE_PAGES = {
  trovana: 'https://apps.apple.com/app/id0000000001',
  lumisse: 'https://apps.apple.com/app/id0000000002',
};

/** A browser has no market of its own, but knows the market's web page. */
const MARKET = Platform.OS === 'web' ? 'https://play.google.com/store/apps/details' : 'market://details';
/** The app's id there is its scheme, too. */
const MARKET_PAGE = `${MARKET}?id=${Config.SCHEME}`;

export const getStorePage = () => (Device.isApple ? APPLE_PAGES[Config.APP] : MARKET_PAGE);

export const getReviewsPage = () => `${MARKET_PAGE}&showAllReviews=true`;
