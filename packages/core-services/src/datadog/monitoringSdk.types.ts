export type MonitoringConfiguration = {
  applicationId: string;
  clientToken: string;
  environment: string;
  version: string;
};

export type MonitoringUser = { id: string; email?: string };

export type MonitoringSdk = {
  /** Collects nothing yet. */
  start(configuration: MonitoringConfiguration): Promise<void>;
  setConsent(isGiven: boolean): Promise<void>;
  setUser(user: MonitoringUser | null): Promise<void>;
};
