import { createStandIn } from '../standIn';
import type { WalletSdk } from './walletSdk.types';
import { WALLET_CANCELED } from './wayBack';

export const walletSdk = createStandIn<WalletSdk>('wallet', {
  start: async ({ orderId }) => {
    if (typeof location === 'undefined') return { orderID: orderId };
    // A page of the sample shop. Its way back is a link, which starts the app anew; only the browser's own button
    // returns to the app that waits here.
    location.assign(`/wallet?token=${encodeURIComponent(orderId)}`);
    return new Promise((_, reject) => {
      addEventListener('pageshow', () => reject(new Error(WALLET_CANCELED)), { once: true });
    });
  },
});
