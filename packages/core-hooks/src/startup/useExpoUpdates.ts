import { dayjs, Logger } from 'core-utils';
import { checkForUpdateAsync, fetchUpdateAsync } from 'expo-updates';
import { useEffect, useRef } from 'react';

import { useIsForeground } from '../general/useIsForeground';

const LONG_ABSENCE = 15;

/** A downloaded update takes effect at the app's next start. */
async function update() {
  try {
    const { isAvailable } = await checkForUpdateAsync();
    if (isAvailable) await fetchUpdateAsync();
  } catch (error) {
    Logger.warn('The app could not be updated', error);
  }
}

/** Looks for an update at the start and after long absences. */
export function useExpoUpdates() {
  const isForeground = useIsForeground();
  const wasStarted = useRef(false);
  const leftAt = useRef<Date>(undefined);

  useEffect(() => {
    if (!isForeground) {
      leftAt.current = new Date();
      return;
    }
    const wasAway = leftAt.current && dayjs().diff(leftAt.current, 'minute') > LONG_ABSENCE;
    if (!wasStarted.current || wasAway) void update();
    wasStarted.current = true;
  }, [isForeground]);
}
