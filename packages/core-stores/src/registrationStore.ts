import type { Draft } from 'immer';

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

export interface RegistrationSize {
  id: string;
  /** The unit in which the size was picked: "eur", "us", "uk" or "cm". */
  unit: string;
  /** Missing where the size has none in that unit. */
  value?: string;
}

/** What the shopper has entered so far to take part in one limited release. */
export interface RegistrationEntry extends Owned {
  size?: RegistrationSize;
  /** The values of the shipping form, which the server has checked. */
  shippingAddress?: Record<string, unknown>;
  /** The country picked while the shipping form is open. */
  countryIsoCode?: string | null;
  /** Consents by version id, and whether each is ticked. */
  terms?: Record<string, boolean>;
  /** Given by the server when it saved the registration. */
  registrationId?: string;
  isFinished?: boolean;
}

/** Whether every consent that was asked for is ticked. An entry that was never asked has accepted nothing. */
export const hasAcceptedTerms = (entry?: Pick<RegistrationEntry, 'terms'>) =>
  entry?.terms !== undefined && Object.values(entry.terms).every(Boolean);

/** The size and the registration wait for the customer to come back. Name, e-mail, phone and address go with them. */
const withoutAddress = ([releaseId, { shippingAddress: _, ...entry }]: [string, RegistrationEntry]): [
  string,
  RegistrationEntry,
] => [releaseId, entry];

export interface RegistrationState {
  /** By release id, those of the current customer. */
  registrations: Map<string, RegistrationEntry>;
  registrationsOfOthers: Entries<RegistrationEntry>;
  createRegistration: (releaseId: string) => void;
  resetTerms: (releaseId: string) => void;
  setSize: (releaseId: string, size: RegistrationSize) => void;
  setCountryIsoCode: (releaseId: string, countryIsoCode: string | null) => void;
  setShippingAddress: (releaseId: string, address: Record<string, unknown>) => void;
  setTerms: (releaseId: string, terms: Record<string, boolean>) => void;
  toggleTerm: (releaseId: string, versionId: string, isTicked: boolean) => void;
  setRegistrationId: (releaseId: string, registrationId: string) => void;
  setRegistrationFinished: (releaseId: string) => void;
  showRegistrationsOf: (owner: Owner) => void;
  deleteRegistrationsOf: (customerId: string) => void;
}

export const registrationSlice: Slice<RegistrationState> = (set) => {
  /** Links lead into the middle of the flow, so each step starts the entry when there is none. */
  const change = (releaseId: string, update: (entry: Draft<RegistrationEntry>) => void) =>
    set(({ registrations }) => {
      const entry = registrations.get(releaseId);
      if (entry) return update(entry);
      const created: RegistrationEntry = { customerId: getCurrentOwner().customerId };
      update(created);
      registrations.set(releaseId, created);
    });

  return {
    registrations: new Map(),
    registrationsOfOthers: [],
    createRegistration: (releaseId) =>
      change(releaseId, (entry) => {
        delete entry.size;
      }),
    resetTerms: (releaseId) =>
      set(({ registrations }) => {
        const entry = registrations.get(releaseId);
        const versionIds = Object.keys(entry?.terms ?? {});
        if (!entry) return;
        // An empty record would pass for "all accepted".
        if (versionIds.length === 0) delete entry.terms;
        else entry.terms = Object.fromEntries(versionIds.map((versionId) => [versionId, false]));
      }),
    setSize: (releaseId, size) =>
      change(releaseId, (entry) => {
        entry.size = size;
      }),
    setCountryIsoCode: (releaseId, countryIsoCode) =>
      change(releaseId, (entry) => {
        entry.countryIsoCode = countryIsoCode;
      }),
    setShippingAddress: (releaseId, address) =>
      change(releaseId, (entry) => {
        entry.shippingAddress = address;
      }),
    setTerms: (releaseId, terms) =>
      change(releaseId, (entry) => {
        entry.terms = terms;
      }),
    toggleTerm: (releaseId, versionId, isTicked) =>
      change(releaseId, (entry) => {
        entry.terms = { ...entry.terms, [versionId]: isTicked };
      }),
    setRegistrationId: (releaseId, registrationId) =>
      change(releaseId, (entry) => {
        entry.registrationId = registrationId;
      }),
    setRegistrationFinished: (releaseId) =>
      change(releaseId, (entry) => {
        entry.isFinished = true;
      }),
    showRegistrationsOf: ({ customerId }) =>
      set((state) => {
        const { own, others } = divideByOwner([...state.registrationsOfOthers, ...state.registrations], { customerId });
        state.registrations = own;
        state.registrationsOfOthers = others.map(withoutAddress);
      }),
    deleteRegistrationsOf: (customerId) =>
      set((state) => {
        state.registrations = new Map(withoutOwner(state.registrations, customerId));
        state.registrationsOfOthers = withoutOwner(state.registrationsOfOthers, customerId);
      }),
  };
};

export const useRegistrationStore = createPersistedStore(registrationSlice, {
  name: '@registration-store',
  version: 1,
  examples: { registrations: new Map([['', {}]]), registrationsOfOthers: [['', {}]] },
});

followOwner(useRegistrationStore.getState().showRegistrationsOf);
