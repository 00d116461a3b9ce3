import { queryClient, useOrdersListingQuery } from 'core-api';
import { useParams, useTranslation } from 'core-hooks';
import { usePersonalPickupsStore } from 'core-stores';
import { duration } from 'core-theme';
import { Box, Center, Screen, Stagger, Text } from 'core-ui';
import { useEffect } from 'react';

import { PickupFooter } from '../PickupFooter';
import { PickupTitle } from '../PickupTitle';
import { CanceledState } from './CanceledState';
import { DoneSign } from './DoneSign';

/** The home page lists the orders that wait in a store. This one no longer does. */
const refreshHomePage = () =>
  queryClient.invalidateQueries({ queryKey: useOrdersListingQuery.getKey({ page: 1, pickupAtStoreOnly: true }) });

export function PersonalPickupFinished() {
  const { t } = useTranslation();
  const { orderId = '' } = useParams('PersonalPickupFinished');
  const isCanceled = usePersonalPickupsStore(({ pickups }) => pickups.get(orderId)?.status === 'CANCELED');
  useEffect(() => void refreshHomePage(), []);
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
