export type PushSdk = {
  /** Adds to what is known about a customer, who is known by their e-mail. */
  identify(email: string, attributes: Record<string, unknown>): Promise<void>;
  trackEvent(email: string, name: string, parameters: Record<string, unknown>): Promise<void>;
  /** Asks the shopper when the system has not asked yet; false when push messages are not allowed. */
  subscribe(): Promise<boolean>;
  isSubscribed(): Promise<boolean>;
  /** By which messages find this phone. It is for the shop's server alone. */
  getPushToken(): Promise<string | null>;
  unsubscribe(): Promise<void>;
  getInitialURL(): Promise<string | null>;
};
