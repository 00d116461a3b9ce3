import { useParams, useTranslation } from 'core-hooks';
import { usePersonalPickupsStore } from 'core-stores';
import { duration } from 'core-theme';
import { Box, Center, Screen, Stagger, Text } from 'core-ui';
import { useEffect } from 'react';
import { refreshOrder } from 'screens/ProfileStack/Orders/refreshOrder';

import { PickupFooter } from '../PickupFooter';
import { PickupTitle } from '../PickupTitle';
import { CanceledState } from './CanceledState';
import { DoneSign } from './DoneSign';

export function PersonalPickupFinished() {
  const { t } = useTranslation();
  const { orderId = '' } = useParams('PersonalPickupFinished');
  const isCanceled = usePersonalPickupsStore(({ pickups }) => pickups.get(orderId)?.status === 'CANCELED');
  // The screens beneath still show it waiting in the store.
  useEffect(() => void refreshOrder(orderId), [orderId]);
  const title = <PickupTitle>{t('screens.personalPickup.finished.title', { orderId })}</PickupTitle>;
  return (
    <Screen exit="CloseRight" divider={false}>
      <Center flex={1} px="s24" gap="s16">
        {isCanceled ? (
          <>
            {title}
            <CanceledState orderId={orderId} />
          </>
        ) : (
          <>
            <DoneSign />
            <Stagger initialEnteringDelay={duration.d350} duration={duration.d350}>
              {title}
              <Text fontSize="lg" textAlign="center">
                {t('screens.personalPickup.finished.subTitle')}
              </Text>
              <Box pt="s16">
                <Text fontSize="xs" textAlign="center">
                  {t('screens.personalPickup.finished.info')}
                </Text>
              </Box>
            </Stagger>
          </>
        )}
      </Center>
      <PickupFooter />
    </Screen>
  );
}
