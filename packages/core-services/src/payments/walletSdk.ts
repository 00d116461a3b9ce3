import { Device } from 'core-theme';
import { openAuthSessionAsync } from 'expo-web-browser';

import type { WalletSdk } from './walletSdk.types';
import { WALLET_CANCELED, WALLET_WAY_BACK } from './wayBack';

export const walletSdk: WalletSdk = {
  start: async ({ orderId, scheme, isSandbox }) => {
    const wayBack = `${scheme}://${WALLET_WAY_BACK}`;
    const query = new URLSearchParams({ token: orderId, redirect_uri: wayBack, native_xo: '1' });
    const site = isSandbox ? 'www.sandbox.paypal.com' : 'www.paypal.com';
    const result = await openAuthSessionAsync(`https://${site}/checkoutnow?${query}`, wayBack);
    const answer = new URLSearchParams(result.type === 'success' ? result.url.split('?')[1] : '');
    const token = answer.get('token');
    if (!token || answer.get('opType') === 'cancel') throw new Error(WALLET_CANCELED);
    // Android opens the way back as a link as well.
    return Device.isApple ? { orderID: token } : {};
  },
};
