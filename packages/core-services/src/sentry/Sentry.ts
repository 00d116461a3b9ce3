import { Config } from 'core-config';
import { hideLinks, hideSecrets, Logger, quietly, setCrashReporter } from 'core-utils';

import { crashSdk, routingInstrumentation, wrapRoot } from './crashSdk';
import type { Breadcrumb, CrashUser } from './crashSdk.types';

function init() {
  if (!Config.SENTRY_DSN || !Config.VERSION) {
    Logger.tag('Sentry')('Sentry is disabled');
    setCrashReporter(null);
    return;
  }
  quietly(() =>
    crashSdk.start({
      dsn: Config.SENTRY_DSN,
      environment: Config.STAGE,
      enabled: true,
      debug: false,
      tracesSampleRate: 0.2,
      integrations: [routingInstrumentation],
      attachStacktrace: true,
      attachThreads: true,
      attachScreenshot: false,
      enableAutoSessionTracking: true,
      enableAppHangTracking: false,
    }),
  );
  setCrashReporter({
    captureException: (error, context) => crashSdk.captureException(error, hideSecrets(context)),
    captureMessage: (message, context) => crashSdk.captureMessage(hideLinks(message), hideSecrets(context)),
    setContext: (name, details) => crashSdk.setContext(name, hideSecrets(details)),
  });
}

export const Sentry = {
  init,
  wrap: wrapRoot,
  addBreadcrumb: (breadcrumb: Breadcrumb) => quietly(() => crashSdk.addBreadcrumb(hideSecrets(breadcrumb))),
  /** Null forgets the user. */
  setUser: (user: CrashUser | null) => quietly(() => crashSdk.setUser(user)),
};
