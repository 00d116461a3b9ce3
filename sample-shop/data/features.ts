const EVERYWHERE = [
  'CANCEL_ORDER',
  'FAST_CHECKOUT',
  'FOLLOW_BRAND',
  'GIFT_GUIDE_PAGE',
  'HOMEPAGE_BRANDS',
  'HOMEPAGE_CATEGORIES',
  'MOBILE_APP_CHECKOUT',
  'OUTFIT',
  'OUTFITS_2',
  'PHONE_VERIFICATION',
  'SAVE_MY_SIZES_VOL_2',
  'SCRATCHING_CARDS',
  'TRENDING_PAGE',
];

/** Poland still orders through the website, and the United States only with an account. */
const ELSEWHERE: Record<string, string[]> = {
  pl: EVERYWHERE.filter((feature) => feature !== 'MOBILE_APP_CHECKOUT' && feature !== 'FAST_CHECKOUT'),
  'en-us': [...EVERYWHERE, 'REGISTRATION_REQUIRED'],
};

export const featuresOf = (shopCode: string) => ELSEWHERE[shopCode] ?? EVERYWHERE;

/** Austria is always the first to hear of a new app. */
export const latestAppVersion = (shopCode: string) => (shopCode === 'at' ? '9.0.0' : '1.0.0');

/** The editors of the Hungarian shop are always in a hurry: what they publish lacks things that the app must do without. */
export const hasSlips = (shopCode: string) => shopCode === 'hu';
