import { Config } from 'core-config';
import { useDelayRender, useParams, useSafeGoBack, useTranslation } from 'core-hooks';
import { introductionPictures } from 'core-resources';
import { duration } from 'core-theme';
import { NotificationsPermissions, StatusBar, useNotificationsAnswer } from 'core-ui';
import type { TextKey } from 'locales';
import type { ComponentProps } from 'react';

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

/** Asks for push messages once more, after the introduction. */
export function NotificationsReminder() {
  const { t } = useTranslation();
  const { type = '' } = useParams('NotificationsReminder');
  const goBack = useSafeGoBack();
  const reason = REASONS[type];
  const isIn = useDelayRender(duration.d400);

  const answer = useNotificationsAnswer({
    location: reason?.location ?? null,
    subscribe: subscribeAgain,
    onEnd: () => void goBack(),
  });
  return (
    <>
      {/* The second brand's page is light, and says so itself. */}
      {Config.IS_TROVANA && isIn && <StatusBar isDark />}
      <NotificationsPermissions
        {...answer}
        title={reason && t(reason.title)}
        subtitle={reason && t(reason.subtitle)}
        image={reason?.image}
      />
    </>
  );
}
