import { showErrorText } from 'core-api';
import { useMount, useUnmount } from 'core-hooks';
import { Brevo, Firebase, Location } from 'core-services';
import { usePickupPointsStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { useRef, useState } from 'react';

import { createMapRegion, getShopRegion, INITIAL_ZOOM_LEVEL, type Region } from './regions';

const ANSWERS = { granted: 'yes', denied: 'no', undetermined: 'later' } as const;
type Status = keyof typeof ANSWERS;

const log = Logger.tag('GeolocationPermissions');

async function askForPermission(): Promise<Status> {
  if (await Location.requestPermission()) return 'granted';
  return (await Location.getPermission()) ?? 'undetermined';
}

/** Asks where the phone is when the map opens, and shows the pickup points there, or else those around the capital. */
export function useGeolocationPermissions(animateToRegion: (region: Region) => void) {
  const shopId = useUserStore.use.id();
  const [status, setStatus] = useState<Status>('undetermined');
  const [currentPosition, setCurrentPosition] = useState<Region>();
  const { setPermission, updateLocation } = usePickupPointsStore.getState();

  const isOpen = useRef(true);
  useUnmount(() => {
    isOpen.current = false;
  });

  const locate = async () => {
    const position = await Location.getPosition();
    if (!isOpen.current) return;
    if (!position) {
      showErrorText('general.errors.unknown');
      const region = getShopRegion(shopId);
      animateToRegion(createMapRegion(region));
      // The map may stand there already, and then it reports no move that would load the points.
      updateLocation(region);
      return;
    }
    const { latitude, longitude } = position;
    void Brevo.setGeolocation(latitude, longitude);
    const region = { latitude, longitude, ...INITIAL_ZOOM_LEVEL };
    setCurrentPosition(region);
    animateToRegion(region);
  };

  useMount(async () => {
    const answer = await askForPermission();
    log(answer);
    setPermission(answer);
    setStatus(answer);
    Firebase.Analytics.logEvent('location_status', { location: 'pickup_points', status: ANSWERS[answer] });
    // A map that was open before begins where it was left.
    if (answer === 'denied') updateLocation(usePickupPointsStore.getState().location ?? getShopRegion(shopId));
    else await locate();
  });

  return { currentPosition, status };
}
