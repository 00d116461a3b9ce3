import type { ReactNativeOptions } from '@sentry/react-native';
import type { CrashReporter } from 'core-utils';
import type { ComponentType } from 'react';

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

/** Puts the reporter's own boundary around the root component. */
export type WrapRoot = (root: ComponentType) => ComponentType;

export type RoutingInstrumentation = NonNullable<Extract<ReactNativeOptions['integrations'], unknown[]>>[number] & {
  registerNavigationContainer(container: unknown): void;
};
