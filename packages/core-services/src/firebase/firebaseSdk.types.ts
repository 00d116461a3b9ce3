export type EventParameters = Record<string, unknown>;
type ConsentType =
  | 'ad_personalization'
  | 'ad_storage'
  | 'ad_user_data'
  | 'analytics_storage'
  | 'functionality_storage'
  | 'personalization_storage'
  | 'security_storage';

export type FirebaseSdk = {
  logEvent(name: string, parameters?: EventParameters): Promise<void>;
  logScreenView(screen: { screen_class: string; screen_name: string }): Promise<void>;
  logAppOpen(): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
  setUserProperties(properties: Record<string, string | null>): Promise<void>;
  setDefaultEventParameters(parameters: EventParameters): Promise<void>;
  setConsent(consent: Record<ConsentType, boolean>): Promise<void>;
  setAnalyticsCollectionEnabled(isEnabled: boolean): Promise<void>;
  getAppInstanceId(): Promise<string | null>;
  getSessionId(): Promise<number | null>;
  recordError(error: Error): void;
  setCrashUserId(id: string): Promise<unknown>;
  setCrashAttributes(attributes: Record<string, string>): Promise<unknown>;
  signInAnonymously(): Promise<{ uid: string }>;
};
