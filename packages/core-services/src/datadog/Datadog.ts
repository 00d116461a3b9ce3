import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { Config } from 'core-config';
import { Logger } from 'core-utils';

import { monitoringSdk, trackViews } from './monitoringSdk';
import type { MonitoringConfiguration, MonitoringUser } from './monitoringSdk.types';

/** The customer and the navigation are often known before the server has switched monitoring on. */
let user: MonitoringUser | null = null;
let navigation: NavigationContainerRef<ParamListBase> | null = null;
let isOn = false;
/** The SDK starts once a run. From then on it is told whether it may collect anything. */
let started: Promise<void> | undefined;

async function attempt(action: () => unknown) {
  try {
    await action();
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

const tellUser = () => attempt(() => monitoringSdk.setUser(user));
const followViews = () => attempt(() => navigation && trackViews(navigation));

export const Datadog = {
  /** Builds the configuration that `start` takes; nothing is monitored yet. */
  init: (): MonitoringConfiguration => ({
    applicationId: Config.DATADOG_APPLICATION_ID,
    clientToken: Config.DATADOG_CLIENT_TOKEN,
    environment: Config.STAGE,
    version: Config.VERSION,
  }),
  /** Switches monitoring on; the app around it stays as it is. */
  start: async (configuration: MonitoringConfiguration) => {
    if (isOn || Config.IS_DEVELOPMENT) return;
    isOn = true;
    await attempt(async () => {
      started ??= monitoringSdk.start(configuration);
      await started;
      // Whoever is quick has left for a shop without monitoring meanwhile.
      await monitoringSdk.setConsent(isOn);
      await Promise.all([followViews(), tellUser()]);
    });
  },
  stop: async () => {
    isOn = false;
    if (started) await attempt(() => monitoringSdk.setConsent(false));
  },
  /** A record without an id forgets the user. */
  setUser: async ({ id, email }: { id?: string | null; email?: string | null }) => {
    user = id ? { id, ...(email && { email }) } : null;
    if (isOn) await tellUser();
  },
  /** Reports each screen of the container once monitoring is on. */
  trackViews: (container: NavigationContainerRef<ParamListBase>) => {
    navigation = container;
    if (isOn) void followViews();
  },
};
