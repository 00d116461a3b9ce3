/** Played once each, behind the code for the till. */
export const pickupReadyAnimations = [
  require('../lottie/pickup-ready-1.json') as object,
  require('../lottie/pickup-ready-2.json') as object,
  require('../lottie/pickup-ready-3.json') as object,
];
export const pickupFinishedAnimation = require('../lottie/pickup-finished.json') as object;
export const storeClosedAnimation = require('../lottie/store-closed.json') as object;
