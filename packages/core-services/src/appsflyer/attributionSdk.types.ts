export type AttributionData = Record<string, unknown>;

export type AttributionSdk = {
  start(options: { appId: string; devKey: string }): Promise<unknown>;
  onInstallConversion(listener: (data: AttributionData) => void): void;
  onInstallConversionFailure(listener: (failure: unknown) => void): void;
  /** Called for links that the service knows, with their parameters. */
  onLink(listener: (data: AttributionData) => void): void;
};
