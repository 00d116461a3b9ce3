import { gqlClient, useOrdersDetailQuery } from 'core-api';
import { useTranslation } from 'core-hooks';
import { storeClosedAnimation } from 'core-resources';
import { ABox, ActivityIndicator, Center, Loaded, LottieBox, OpeningHours, Text } from 'core-ui';
import { ScrollView, useWindowDimensions } from 'react-native';
import { FadeIn, LinearTransition } from 'react-native-reanimated';

import { PickupFooter } from '../PickupFooter';
import { PickupTitle } from '../PickupTitle';

/** The store can't hand the order over now. */
export function PersonalPickupsDetailError({ orderId }: { orderId: string }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const query = useOrdersDetailQuery(
    gqlClient,
    { id: orderId },
    { select: ({ orders }) => orders?.detail?.store?.openingHours ?? [] },
  );
  return (
    <>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={{ flexGrow: 1 }}>
        <Center flexGrow={1} px="s24" py="s24" gap="s8">
          <ABox align="center" gap="s8" layout={LinearTransition}>
            <LottieBox source={storeClosedAnimation} loop={false} height={width / 2} />
            <PickupTitle>{t('screens.personalPickup.detail.close')}</PickupTitle>
            <Text textAlign="center">{t('screens.personalPickup.detail.close.info')}</Text>
          </ABox>
          <ABox wide minH={width / 2} pt="s24" justify="center" layout={LinearTransition}>
            <Loaded query={query} skeleton={<ActivityIndicator />} failure="button">
              {(openingHours) => (
                <ABox flex={1} entering={FadeIn}>
                  <OpeningHours data={openingHours} />
                </ABox>
              )}
            </Loaded>
          </ABox>
        </Center>
      </ScrollView>
      <PickupFooter />
    </>
  );
}
