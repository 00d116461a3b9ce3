import { Config } from 'core-config';
import { useParams, useSafeGoBack, useTranslation } from 'core-hooks';
import { introductionPictures } from 'core-resources';
import { duration } from 'core-theme';
import { NotificationsPermissions, useNotificationsAnswer } from 'core-ui';
import type { TextKey } from 'locales';
import { type ComponentProps, useEffect } from 'react';
import { StatusBar } from 'react-native';

import { subscribeAgain } from './subscribeAgain';

interface Reason {
  location: string;
  title: TextKey;
  subtitle: TextKey;
  image?: ComponentProps<typeof NotificationsPermissions>['image'];
}

/** By the screen that asks. */
const REASONS: Record<string, Reason | undefined> = {
  home: {
    location: 'onboarding_retry',
    title: 'screens.notificationReminder.home.getNotified',
    subtitle: 'screens.notificationReminder.home.tapNotified',
  },
  'scratch-card': {
    location: 'scratch_card',
    title: 'screens.notificationReminder.scratchCard.getNotified',
    subtitle: 'screens.notificationReminder.scratchCard.tapNotified',
    image: introductionPictures.scratchNotification,
  },
};

/** Only the main brand's page is dark. */
function useLightStatusBar() {
  useEffect(() => {
    if (!Config.IS_TROVANA) return;
    const timer = setTimeout(() => StatusBar.setBarStyle('light-content', true), duration.d400);
    return () => clearTimeout(timer);
  }, []);
}

/** Asks for push messages once more, after the introduction. */
export function NotificationsReminder() {
  const { t } = useTranslation();
  const { type = '' } = useParams('NotificationsReminder');
  const goBack = useSafeGoBack();
  const reason = REASONS[type];
  useLightStatusBar();

  const answer = useNotificationsAnswer({
    location: reason?.location ?? null,
    subscribe: subscribeAgain,
    onEnd: () => {
      StatusBar.setBarStyle('dark-content', true);
      void goBack();
    },
  });
  return (
    <NotificationsPermissions
      {...answer}
      title={reason && t(reason.title)}
      subtitle={reason && t(reason.subtitle)}
      image={reason?.image}
    />
  );
}
