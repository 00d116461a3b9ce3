import { Logger } from 'core-utils';

import { AlertVariant, useAlertsStore } from './alertsStore';
import { setEventLogger } from './eventLogger';
import { useGiftGuideStore } from './giftGuideStore';
import { usePersonalPickupsStore } from './personalPickupsStore';
import { usePickupPointsStore } from './pickupPointsStore';
import { useProductsStore } from './productsStore';
import { useRegistrationStore } from './registrationStore';
import { useSaveMyBrandsStore } from './saveMyBrandsStore';

const captureMessage = jest.spyOn(Logger.sentry, 'captureMessage');
beforeEach(() => captureMessage.mockClear());

it('queues an alert once and shows the others after it', () => {
  const { setAlert, clearAlert } = useAlertsStore.getState();
  setAlert({ message: 'Saved', variant: AlertVariant.SUCCESS });
  setAlert({ message: 'Saved', variant: AlertVariant.ERROR });
  setAlert({ message: 'Failed', variant: AlertVariant.ERROR });
  const [first, second, ...more] = useAlertsStore.getState().alerts;
  expect([first?.duration, second?.duration, more]).toEqual([3500, 3000, []]);
  clearAlert(first?.id ?? '');
  expect(useAlertsStore.getState().alerts).toEqual([second]);
});

it('remembers the ten products viewed last', () => {
  const { setViewProduct } = useProductsStore.getState();
  for (const id of 'abacdefghijk') setViewProduct(id);
  expect(useProductsStore.getState().viewedProducts?.join('')).toBe('kjihgfedcb');
  setViewProduct(undefined);
  expect(captureMessage).toHaveBeenCalledWith('Detail store setLastSeenProduct: id is undefined');
});

describe('an in-store pickup', () => {
  const MINUTE = 60_000;
  const get = (id: string) => usePersonalPickupsStore.getState().pickups.get(id);
  beforeEach(() => jest.useFakeTimers({ now: 0 }));
  afterEach(() => jest.useRealTimers());

  it('counts down by the clock, also while the app is closed', () => {
    const { createPickup, updateManyPickupTimeLeft, updateManyPickupStatus } = usePersonalPickupsStore.getState();
    createPickup('1');
    updateManyPickupTimeLeft(['1']);
    expect(get('1')).toMatchObject({ status: 'WAITING', timeLeft: 15 * MINUTE });
    jest.setSystemTime(1000 + 5 * MINUTE);
    updateManyPickupTimeLeft(['1']);
    expect(get('1')).toMatchObject({ status: 'WAITING', timeLeft: 10 * MINUTE });
    jest.setSystemTime(20 * MINUTE);
    updateManyPickupTimeLeft(['1']);
    expect(get('1')).toMatchObject({ status: 'READY_TO_PICKUP', timeLeft: 0 });

    updateManyPickupStatus([{ orderId: '1', status: 'WAITING' }]);
    expect(get('1')?.status).toBe('READY_TO_PICKUP');
    updateManyPickupStatus([{ orderId: '1', status: 'SOLD' }]);
    expect(get('1')?.status).toBe('SOLD');
    // A tick or an answer that comes late.
    updateManyPickupTimeLeft(['1']);
    updateManyPickupStatus([{ orderId: '1', status: 'READY_TO_PICKUP' }]);
    expect(get('1')?.status).toBe('SOLD');
  });

  it('may be ready before its time, and reports orders that it does not know', () => {
    const { createPickup, deletePickup, updateManyPickupStatus } = usePersonalPickupsStore.getState();
    createPickup('2');
    updateManyPickupStatus([
      { orderId: 'unknown', status: 'SOLD' },
      { orderId: '2', status: 'READY_TO_PICKUP' },
    ]);
    createPickup('2');
    expect(get('2')?.status).toBe('READY_TO_PICKUP');
    deletePickup('2');
    deletePickup('2');
    expect(captureMessage.mock.calls.flat()).toEqual([
      'Update status Pickup with orderId unknown not found',
      'Create Pickup with orderId 2 already exists',
      'Delete Pickup with orderId 2 not found',
    ]);
  });
});

it('never leaves a release with all consents accepted after they were reset', () => {
  const { setTerms, toggleTerm, resetTerms } = useRegistrationStore.getState();
  const terms = () => useRegistrationStore.getState().registrations.get('release')?.terms;
  setTerms('release', { a: false });
  toggleTerm('release', 'a', true);
  expect(terms()).toEqual({ a: true });
  resetTerms('release');
  expect(terms()).toEqual({ a: false });
  setTerms('release', {});
  resetTerms('release');
  expect(terms()).toBeUndefined();
});

it('confirms the chips of the gift guide', () => {
  const logEvent = jest.fn();
  setEventLogger(logEvent);
  const { setFilter, removeFilter, commitFilters } = useGiftGuideStore.getState();
  const state = () => useGiftGuideStore.getState();
  setFilter({ id: 'her', type: 'GENDER' });
  setFilter({ id: 'him', type: 'GENDER' });
  setFilter({ id: '50', type: 'BUDGET' }, true);
  setFilter({ id: '100', type: 'BUDGET' }, true);
  expect(state().tempFilters.map(({ id }) => id)).toEqual(['him', '50', '100']);
  commitFilters();
  expect(state()).toMatchObject({ gender: 'him', showFooter: false });
  expect(logEvent).toHaveBeenCalledTimes(3);
  removeFilter({ id: '50', type: 'BUDGET' });
  expect(state().showFooter).toBe(true);
  setFilter({ id: '50', type: 'BUDGET' }, true);
  expect(state().showFooter).toBe(false);
});

it('loads pickup points only for another place on the map', () => {
  const { updateLocation, setPermission, toggleIsLoading } = usePickupPointsStore.getState();
  const region = { lat: 50, lon: 14, latitudeDelta: 0.2, longitudeDelta: 0.4 };
  const isLoading = () => usePickupPointsStore.getState().isLoading;
  updateLocation(region);
  expect(usePickupPointsStore.getState().location).toBeNull();
  setPermission('granted');
  updateLocation(region);
  expect(isLoading()).toBe(true);
  expect(usePickupPointsStore.getState().location?.viewport.bottomLeft).toEqual({ lat: 49.9, lon: 13.8 });
  // Fingers that zoom have touched the map as those that drag it do.
  toggleIsLoading(true);
  updateLocation({ ...region, latitudeDelta: 0.1 });
  expect(isLoading()).toBe(false);
  expect(usePickupPointsStore.getState().location?.latitudeDelta).toBe(0.1);
});

it('offers to save brands only when the customer’s own were there and have changed', () => {
  const { setBrand, removeBrand, setInitialBrands } = useSaveMyBrandsStore.getState();
  const brand = { id: '1', name: '0' };
  const canSave = () => useSaveMyBrandsStore.getState().showFooter;
  setBrand(brand);
  expect(canSave()).toBe(false);
  setInitialBrands(new Map());
  setBrand(brand);
  expect(canSave()).toBe(true);
  removeBrand(brand);
  expect(canSave()).toBe(false);
});
