export interface WalletStart {
  clientId: string;
  /** The wallet's own number for what is to be paid. */
  orderId: string;
  /** Of the app, for the way back. */
  scheme: string;
  isSandbox: boolean;
}

export type WalletSdk = {
  /**
   * Opens the wallet's website. Where the system hands its way back to the app as a link, the payment goes on there, and
   * this answers nothing. Fails with `WALLET_CANCELED` when the shopper gives up.
   */
  start(payment: WalletStart): Promise<{ orderID?: string }>;
};
