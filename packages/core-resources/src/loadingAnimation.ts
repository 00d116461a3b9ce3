/** The main brand's monogram with a line that runs round it. */
export const loadingAnimation = require('../lottie/loading.json') as object;
