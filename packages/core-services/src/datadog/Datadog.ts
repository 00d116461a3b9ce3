import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { Config } from 'core-config';
import { Logger } from 'core-utils';

import { monitoringSdk, trackViews } from './monitoringSdk';
import type { MonitoringConfiguration, MonitoringUser } from './monitoringSdk.types';

/** The customer and the navigation are often known before the server has switched monitoring on. */
let user: MonitoringUser | null = null;
let navigation: NavigationContainerRef<ParamListBase> | null = null;
let isOn = false;

async function tellUser() {
  try {
    await monitoringSdk.setUser(user);
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

function followViews() {
  try {
    if (navigation) trackViews(navigation);
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

export const Datadog = {
  /** Builds the configuration that `start` takes; nothing is monitored yet. */
  init: (): MonitoringConfiguration => ({
    applicationId: Config.DATADOG_APPLICATION_ID,
    clientToken: Config.DATADOG_CLIENT_TOKEN,
    environment: Config.STAGE,
    version: Config.VERSION,
  }),
  /** Switches monitoring on for the rest of the run; the app around it stays as it is. */
  start: async (configuration: MonitoringConfiguration) => {
    if (isOn || Config.IS_DEVELOPMENT) return;
    isOn = true;
    try {
      await monitoringSdk.start(configuration);
      followViews();
      if (user) await tellUser();
    } catch (error) {
      isOn = false;
      Logger.sentry.captureException(error);
    }
  },
  /** A record without an id forgets the user. */
  setUser: async ({ id, email }: { id?: string | null; email?: string | null }) => {
    user = id ? { id, ...(email && { email }) } : null;
    if (isOn) await tellUser();
  },
  /** Reports each screen of the container once monitoring is on. */
  trackViews: (container: NavigationContainerRef<ParamListBase>) => {
    navigation = container;
    if (isOn) followViews();
  },
};
