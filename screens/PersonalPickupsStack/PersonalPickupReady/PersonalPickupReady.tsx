import { useBrightness, useParams, useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { ABox, Box, Center, QRCode, Screen, Text } from 'core-ui';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { FadeIn, useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';

import { PickupFooter } from '../PickupFooter';
import { PickupTitle } from '../PickupTitle';
import { usePickingStatus } from '../usePickingStatus';
import { Celebration } from './Celebration';

function useEntrance() {
  const scale = useSharedValue(0.4);
  const opacity = useSharedValue(0);
  useEffect(() => {
    scale.set(withDelay(duration.d400, withSpring(1, { mass: 1, stiffness: 120 })));
    opacity.set(withDelay(duration.d400, withTiming(1)));
  }, [scale, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
}

/** The order waits at the till, and this is the code for it. */
export function PersonalPickupReady() {
  const { t } = useTranslation();
  const { orderId = '' } = useParams('PersonalPickupReady');
  const { width } = useWindowDimensions();
  const entrance = useEntrance();
  usePickingStatus(orderId);
  useBrightness();
  return (
    <Screen exit="CloseRight" divider={false}>
      <Box flex={1}>
        <Celebration />
        <ABox align="center" px="s16" gap="s16" entering={FadeIn.delay(duration.d350)}>
          <PickupTitle>{t('screens.personalPickup.ready.title', { orderId })}</PickupTitle>
          <Text fontSize="lg" textAlign="center" m={0}>
            {t('screens.personalPickup.ready.subTitle')}
          </Text>
        </ABox>
        <Center flex={1}>
          <ABox maxW={width} p="s36" bg="background" borderRadius="r16" style={entrance}>
            <QRCode value={orderId} size={width / 2} />
          </ABox>
        </Center>
        <ABox px="s24" pb="s24" entering={FadeIn.delay(duration.d450)}>
          <Text textAlign="center">{t('screens.personalPickup.ready.info')}</Text>
        </ABox>
      </Box>
      <PickupFooter />
    </Screen>
  );
}
