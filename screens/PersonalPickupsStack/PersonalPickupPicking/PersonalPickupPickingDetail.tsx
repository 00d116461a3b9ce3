import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { ABox, Box, Text } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

import { PersonalPickupInfo } from '../PersonalPickupInfo';
import { EnableNotifications } from './EnableNotifications';

export function PersonalPickupPickingDetail({ orderId }: { orderId: string }) {
  const { t } = useTranslation();
  return (
    <Box px="s16" py="s24" gap="s16">
      <ABox entering={FadeIn.delay(duration.d350)}>
        {[t('general.orderId', { orderId }), t('screens.personalPickup.picking.title')].map((line) => (
          <Text key={line} fontSize="lg" fontWeight="heavy" textTransform="uppercase">
            {line}
          </Text>
        ))}
      </ABox>
      <PersonalPickupInfo
        infoText={t('screens.personalPickup.picking.info')}
        warningText={t('screens.personalPickup.picking.warning')}
      />
      <EnableNotifications />
    </Box>
  );
}
