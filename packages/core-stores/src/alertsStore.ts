import { createStore, type Slice } from './createStore';

export const AlertVariant = { SUCCESS: 'success', ERROR: 'error', WARNING: 'warning' } as const;
export type AlertVariant = (typeof AlertVariant)[keyof typeof AlertVariant];

/** How long an alert stays, in milliseconds. */
export const alertsDuration: Record<AlertVariant, number> = { error: 3000, success: 3500, warning: 3000 };

export interface NewAlert {
  message: string;
  /** A second, smaller line. */
  subMessage?: string;
  variant: AlertVariant;
}

export interface Alert extends NewAlert {
  id: string;
  duration: number;
}

export interface AlertsState {
  /** The first one is shown, the others wait. */
  alerts: Alert[];
  /** A message that is already waiting or shown is not repeated. */
  setAlert: (alert: NewAlert) => void;
  clearAlert: (id: string) => void;
}

export const alertsSlice: Slice<AlertsState> = (set) => ({
  alerts: [],
  setAlert: (alert) =>
    set(({ alerts }) => {
      if (alerts.some(({ message }) => message === alert.message)) return;
      const id = `${new Date().toISOString()}${Math.random()}`;
      alerts.push({ ...alert, id, duration: alertsDuration[alert.variant] });
    }),
  clearAlert: (id) =>
    set((state) => {
      if (state.alerts.some((alert) => alert.id === id)) state.alerts = state.alerts.filter((alert) => alert.id !== id);
    }),
});

export const useAlertsStore = createStore(alertsSlice);
