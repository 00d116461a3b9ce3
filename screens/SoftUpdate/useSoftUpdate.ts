import { gqlClient, useConfigurationQuery } from 'core-api';
import { Config } from 'core-config';
import { askOnce, useOpenStore } from 'core-hooks';
import { useAppLoaderStore, useDeviceStore } from 'core-stores';
import { Logger } from 'core-utils';
import { useEffect, useState } from 'react';
import { eq, gt } from 'semver';

const compare = (test: (a: string, b: string) => boolean) => (a: string, b: string) => {
  try {
    return test(a, b);
  } catch (error) {
    Logger.sentry.captureException(error);
    return false;
  }
};

export const isVersionGreater = compare(gt);
export const areVersionsEqual = compare(eq);

/** Suggests each newer version of the app once. */
export function useSoftUpdate() {
  const { data } = useConfigurationQuery(gqlClient);
  const isLoaded = useAppLoaderStore.use.isLoaded();
  const answered = useDeviceStore.use.latestMobileAppVersion();
  const setAnswered = useDeviceStore.use.setLatestMobileAppVersion();
  const openStore = useOpenStore();
  const [isVisible, setIsVisible] = useState(false);
  const announced = data?.configuration?.latestMobileAppVersion;

  useEffect(() => {
    if (!isLoaded || !announced) return;
    if (answered && areVersionsEqual(answered, announced)) return;
    if (isVersionGreater(announced, Config.VERSION)) askOnce(() => setIsVisible(true));
  }, [announced, answered, isLoaded]);

  const answer = (then: () => void) => () => {
    if (!announced) {
      Logger.sentry.captureMessage('No version found');
      return;
    }
    setAnswered(announced);
    then();
  };
  return { isVisible, closeModal: answer(() => setIsVisible(false)), handleSubmit: answer(openStore) };
}
