import { Config } from 'core-config';
import { Device } from 'core-theme';
import { Platform } from 'react-native';

const APPLE_PAGES = {
  trovana: 'https://apps.apple.com/app/id0000000001',
  lumisse: 'https://apps.apple.com/app/id0000000002',
};

const ANDROID_IDS = { trovana: 'com.example.trovana', lumisse: 'com.example.lumisse' };

/** A browser has no market of its own, but knows the market's web page. */
const market = Platform.OS === 'web' ? 'https://play.google.com/store/apps/details' : 'market://details';

export const getStorePage = () =>
  Device.isApple ? APPLE_PAGES[Config.IS_TROVANA ? 'trovana' : 'lumisse'] : `${market}?id=${Config.SCHEME}`;

export const getReviewsPage = () => `${market}?id=${ANDROID_IDS[Config.APP]}&showAllReviews=true`;
