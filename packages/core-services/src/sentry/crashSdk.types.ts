import type { ReactNativeOptions } from '@sentry/react-native';
import type { CrashReporter } from 'core-utils';

export type CrashUser = { id?: string; email?: string };
export type Breadcrumb = {
  category: string;
  level: 'fatal' | 'error' | 'warning' | 'info';
  message: string;
  data?: Record<string, unknown>;
};

export type CrashSdk = CrashReporter & {
  start(options: ReactNativeOptions): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  setUser(user: CrashUser | null): void;
};

export type RoutingInstrumentation = NonNullable<Extract<ReactNativeOptions['integrations'], unknown[]>>[number] & {
  registerNavigationContainer(container: unknown): void;
};
