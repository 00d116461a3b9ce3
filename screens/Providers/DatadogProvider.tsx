import { gqlClient, useActiveFeaturesQuery } from 'core-api';
import { Datadog } from 'core-services';
import { type ReactNode, useEffect, useState } from 'react';

/**
 * Switches real-user monitoring on for the shops whose server asks for it. The monitoring starts beside the app: wrapping what is
 * already drawn would build every screen anew.
 */
export function DatadogProvider({ children }: { children: ReactNode }) {
  const [configuration] = useState(() => Datadog.init());
  const { data } = useActiveFeaturesQuery(gqlClient);
  const isOn = data?.activeFeatures?.includes('MOBILE_APP_DATADOG') ?? false;

  useEffect(() => {
    if (!isOn) return;
    void Datadog.start(configuration);
    return () => void Datadog.stop();
  }, [configuration, isOn]);

  return children;
}
