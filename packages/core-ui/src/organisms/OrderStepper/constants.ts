import type { OrderStateType } from 'core-api';
import { type Color, duration } from 'core-theme';

export const STEP_SIZE = 32;
export const ICON_SIZE = 14;
export const PROGRESS_SIZE = 2;

/** The steps light up one after another; these are the parts of one turn. */
export const ICON_DURATION = duration.d150;
export const ICON_DELAY = duration.d200;
export const PROGRESS_DURATION = duration.d150;

/** The last step that an order has reached: ordered, on its way, at the place where it is handed over, with its owner. */
export const stateStep: Record<OrderStateType, number> = {
  WAITING_FOR_PAYMENT: 0,
  BEING_PREPARED: 1,
  PERSONAL_PICKUP_IN_PROGRESS: 1,
  PACKED: 2,
  BEING_DELIVERED: 2,
  READY_FOR_PERSONAL_PICKUP: 2,
  DELIVERED: 3,
  PICKED_UP: 3,
  CANCELED: -1,
  RETURNED: -1,
};

export const stateColor: Record<OrderStateType, Color> = {
  WAITING_FOR_PAYMENT: 'status.error',
  BEING_PREPARED: 'textPrimary',
  PERSONAL_PICKUP_IN_PROGRESS: 'textPrimary',
  PACKED: 'textPrimary',
  BEING_DELIVERED: 'status.success',
  READY_FOR_PERSONAL_PICKUP: 'status.success',
  DELIVERED: 'status.success',
  PICKED_UP: 'status.success',
  CANCELED: 'status.error',
  RETURNED: 'textPrimary',
};

/** The server's word can be missing. */
export const getStateStep = (type?: string | null) => stateStep[type as OrderStateType] ?? 0;
export const getStateColor = (type?: string | null): Color | undefined => stateColor[type as OrderStateType];
