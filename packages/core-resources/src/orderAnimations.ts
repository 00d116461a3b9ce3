/** Play while a new order is loaded. */
export const orderLoadingAnimations = [
  require('../lottie/order-parcel.json') as object,
  require('../lottie/order-van.json') as object,
  require('../lottie/order-receipt.json') as object,
];

/** Say that the order is placed, in the colours of each brand. */
export const orderCheckAnimations = {
  trovana: require('../lottie/order-check.json') as object,
  lumisse: require('../lottie/order-check-lumisse.json') as object,
};
