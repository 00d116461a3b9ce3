/** Where the wallet leads back to, behind the app's scheme. */
export const WALLET_WAY_BACK = 'x-callback-url/paypal-sdk/paypal-checkout';
export const WALLET_CANCELED = 'User canceled the PayPal checkout';
