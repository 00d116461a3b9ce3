export type FacebookParameters = Record<string, string | number>;

export type FacebookSdk = {
  initialize(): void;
  setAdvertiserTrackingEnabled(isEnabled: boolean): Promise<unknown>;
  logEvent(name: string, parameters?: FacebookParameters): void;
  logPurchase(amount: number, currency: string, parameters: FacebookParameters): void;
};
