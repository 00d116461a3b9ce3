/*
 * Follows orders that a shop is preparing for pickup, from a countdown on the phone and from the
 * statuses that the server reports. Creating a pickup fixes its start time; each tick works out
 * the time left from the clock and makes the pickup ready at zero. Ticks and server reports both
 * leave ended pickups alone, so they may arrive in either order. Records belong to a customer and
 * a shop, and are divided anew when either changes.
 */
import type { PickupAtStoreStatus } from 'core-api';
import { Logger } from 'core-utils';

import { createPersistedStore, type Slice } from './createStore';
import {
  divideByOwner,
  type Entries,
  followOwner,
  getCurrentOwner,
  type Owned,
  type Owner,
  withoutOwner,
} from './owner';

export const PERSONAL_PICKUPS_STORE_NAME = '@personal-pickups-store';
export const PERSONAL_PICKUPS_STORE_VERSION = 1;

/** The time in which a shop prepares the goods, in milliseconds. */
const DURATION = 15 * 60 * 1000;
/**
 * Puts the start one second ahead, so a new countdown stands at its full length for that second.
 */
const START_DELAY = 1000;

export interface PersonalPickupRecord extends Owned {
  orderId: string;
  status: PickupAtStoreStatus;
  /** Milliseconds since the epoch, as the countdown goes on while the app is closed. */
  startAt: number;
  duration: number;
  timeLeft: number;
}

type PickupStatus = Pick<PersonalPickupRecord, 'orderId' | 'status'>;

export interface PersonalPickupsState {
  /** By order id, those of the current customer in the current shop. */
  pickups: Map<string, PersonalPickupRecord>;
  pickupsOfOthers: Entries<PersonalPickupRecord>;
  createPickup: (orderId: string) => void;
  deletePickup: (orderId: string) => void;
  updatePickupStatus: (orderId: string, status: PickupAtStoreStatus) => void;
  /** Takes over what the server reports. */
  updateManyPickupStatus: (statuses: readonly PickupStatus[]) => void;
  updatePickupTimeLeft: (orderId: string) => void;
  updateManyPickupTimeLeft: (orderIds: readonly string[]) => void;
  showPickupsOf: (owner: Owner) => void;
  deletePickupsOf: (customerId: string) => void;
}

type Pickups = PersonalPickupsState['pickups'];

/** Handed over or given up: nothing changes it any more, however late an answer comes. */
export const hasPickupEnded = (status?: PickupAtStoreStatus) => status === 'SOLD' || status === 'CANCELED';

/**
 * Worked out from the clock, so missed ticks do no harm. With a start at 1,000 and a duration of
 * 900,000, the time 301,000 leaves 600,000. The lower bound covers an app opened long after the
 * end, the upper one a start that still lies ahead: right after creation 901,000 becomes 900,000.
 */
const getTimeLeft = ({ startAt, duration }: PersonalPickupRecord) =>
  Math.min(duration, Math.max(0, startAt + duration - Date.now()));

/**
 * An unknown id is reported and gives undefined, so callers have to check the result before they
 * use it.
 */
function find(pickups: Pickups, orderId: string, attempt: string) {
  const pickup = pickups.get(orderId);
  if (!pickup) Logger.sentry.captureMessage(`${attempt} Pickup with orderId ${orderId} not found`);
  return pickup;
}

function countDown(pickups: Pickups, orderId: string) {
  const pickup = find(pickups, orderId, 'Update time left');
  // The tick may have taken its list before the server ended one.
  if (!pickup || hasPickupEnded(pickup.status)) return;
  pickup.timeLeft = getTimeLeft(pickup);
  // Needs no server: the pickup becomes ready on the first tick at or after the end.
  if (pickup.timeLeft === 0) pickup.status = 'READY_TO_PICKUP';
}

/**
 * Just a late WAITING is held back. Another status is taken over even with time left, so the
 * server can make a pickup ready early. The time is computed afresh because the stored `timeLeft`
 * is as old as the last tick.
 */
function takeOverStatus(pickups: Pickups, { orderId, status }: PickupStatus) {
  const pickup = find(pickups, orderId, 'Update status');
  if (!pickup || hasPickupEnded(pickup.status)) return;
  // The server may be late to notice that the time is up.
  if (status === 'WAITING' && getTimeLeft(pickup) === 0) return;
  pickup.status = status;
}

export const personalPickupsSlice: Slice<PersonalPickupsState> = (set) => ({
  pickups: new Map(),
  pickupsOfOthers: [],
  createPickup: (orderId) =>
    set(({ pickups }) => {
      // A second call for the same order must not restart a countdown that is already running.
      if (pickups.has(orderId)) {
        Logger.sentry.captureMessage(`Create Pickup with orderId ${orderId} already exists`);
        return;
      }
      pickups.set(orderId, {
        ...getCurrentOwner(),
        orderId,
        status: 'WAITING',
        startAt: Date.now() + START_DELAY,
        duration: DURATION,
        timeLeft: DURATION,
      });
    }),
  deletePickup: (orderId) =>
    set(({ pickups }) => {
      if (find(pickups, orderId, 'Delete')) pickups.delete(orderId);
    }),
  // Sets the status as given, without the checks that server reports go through: it also changes a
  // pickup that has ended.
  updatePickupStatus: (orderId, status) =>
    set(({ pickups }) => {
      const pickup = find(pickups, orderId, 'Update status');
      if (pickup) pickup.status = status;
    }),
  updateManyPickupStatus: (statuses) =>
    set(({ pickups }) => {
      // Each report is judged by itself, so an unknown order does not keep the others from being
      // updated.
      for (const status of statuses) takeOverStatus(pickups, status);
    }),
  updatePickupTimeLeft: (orderId) => set(({ pickups }) => countDown(pickups, orderId)),
  updateManyPickupTimeLeft: (orderIds) =>
    set(({ pickups }) => {
      for (const orderId of orderIds) countDown(pickups, orderId);
    }),
  showPickupsOf: (owner) =>
    set((state) => {
      // Passes the whole owner, so customer and shop must both fit: a record of the same customer
      // in another shop is set aside until that shop is current again. A part that a record lacks
      // fits every owner and is then filled in from the current one.
      const { own, others } = divideByOwner([...state.pickupsOfOthers, ...state.pickups], owner);
      state.pickups = own;
      state.pickupsOfOthers = others;
    }),
  deletePickupsOf: (customerId) =>
    set((state) => {
      // Goes by customer alone, so the pickups of all their shops are deleted, both those shown
      // and those set aside.
      state.pickups = new Map(withoutOwner(state.pickups, customerId));
      state.pickupsOfOthers = withoutOwner(state.pickupsOfOthers, customerId);
    }),
});

const example: PersonalPickupRecord = { orderId: '', status: 'WAITING', startAt: 0, duration: 0, timeLeft: 0 };

export const usePersonalPickupsStore = createPersistedStore(personalPickupsSlice, {
  name: PERSONAL_PICKUPS_STORE_NAME,
  version: PERSONAL_PICKUPS_STORE_VERSION,
  examples: { pickups: new Map([['', example]]), pickupsOfOthers: [['', example]] },
});

followOwner(usePersonalPickupsStore.getState().showPickupsOf);
