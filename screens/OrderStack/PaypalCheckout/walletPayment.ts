/**
 * The payment whose shopper is at the wallet's website: a way back that names another one was made by somebody else.
 * Forgotten when the phone ends the app meanwhile.
 */
export const walletPayment: { waiting?: string | null } = {};
