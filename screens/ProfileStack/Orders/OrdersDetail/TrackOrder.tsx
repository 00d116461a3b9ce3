import { useBusyAction, useTranslation } from 'core-hooks';
import { ABox, Button } from 'core-ui';
import { isWebAddress, Logger } from 'core-utils';
import { Linking } from 'react-native';
import { FadeIn } from 'react-native-reanimated';

import { logClick } from '../../logClick';

async function track(link: string) {
  const canOpen = isWebAddress(link) && (await Linking.canOpenURL(link));
  if (!canOpen) return Logger.sentry.captureMessage(`Can't handle url: ${link}`);
  logClick({ activity: 'track_order', area: 'order_detail' });
  await Linking.openURL(link);
}

export function TrackOrder({ trackingLink }: { trackingLink: string }) {
  const { t } = useTranslation();
  const [open] = useBusyAction(() => track(trackingLink).catch(Logger.sentry.captureException));
  return (
    <ABox pb="s16" entering={FadeIn}>
      <Button variant="solidGrey" onPress={open}>
        {t('screens.orders.detail.trackTheShipment')}
      </Button>
    </ABox>
  );
}
