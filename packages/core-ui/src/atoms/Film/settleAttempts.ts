/** Phones have nothing to settle. */
export const settleAttempts = undefined;
