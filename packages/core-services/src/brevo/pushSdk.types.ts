export type PushSdk = {
  trackEvent(name: string, parameters: Record<string, unknown>): Promise<void>;
  /** No id ends the connection between this phone and its customer. */
  setUserId(id: string | null): Promise<void>;
  setProperty(name: string, value: string): Promise<void>;
  setLocale(locale: string): Promise<void>;
  setUserConsent(hasConsent: boolean): Promise<void>;
  setCountry(country: string): Promise<void>;
  setCurrency(currency: string): Promise<void>;
  setGeolocation(latitude: number, longitude: number): Promise<void>;
  /** Asks the shopper when the system has not asked yet; false when push messages are not allowed. */
  subscribe(): Promise<boolean>;
  isSubscribed(): Promise<boolean>;
  getPushToken(): Promise<string | null>;
  unsubscribe(): Promise<void>;
  getInitialURL(): Promise<string | null>;
};
