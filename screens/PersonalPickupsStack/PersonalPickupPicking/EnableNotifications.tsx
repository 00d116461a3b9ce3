import { useFocusEffect } from '@react-navigation/native';
import { useBusyAction, useTranslation } from 'core-hooks';
import { getNotificationPermissionStatus, NotificationPermissionStatus } from 'core-services';
import { useUserStore } from 'core-stores';
import { duration } from 'core-theme';
import { ABox, Button, Text } from 'core-ui';
import { Logger } from 'core-utils';
import { useCallback, useState } from 'react';
import { FadeIn } from 'react-native-reanimated';
import { subscribeAgain } from 'screens/NotificationsReminder/subscribeAgain';

const isWanted = () => true;

/** The shop tells by a message that the order is ready. Offers them to whoever doesn't get them. */
export function EnableNotifications() {
  const { t } = useTranslation();
  const [status, setStatus] = useState<NotificationPermissionStatus>();
  useFocusEffect(
    useCallback(() => {
      getNotificationPermissionStatus().then(setStatus).catch(Logger.sentry.captureException);
    }, []),
  );
  const [subscribe, isSubscribing] = useBusyAction(async () => {
    await subscribeAgain(null, isWanted, { isQuiet: true });
    useUserStore.getState().setDidAskPermissions(true);
  });

  if (!status || status === NotificationPermissionStatus.Authorized) return null;
  return (
    <ABox pt="s16" gap="s12" entering={FadeIn.delay(duration.d600)}>
      <Text fontWeight="heavy">{t('screens.personalPickup.picking.enableNotification.title')}</Text>
      <Button variant="solidDark" onPress={subscribe} isLoading={isSubscribing}>
        {t('screens.personalPickup.picking.enableNotification.submit')}
      </Button>
    </ABox>
  );
}
