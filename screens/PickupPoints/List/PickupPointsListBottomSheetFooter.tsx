import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { useBusyAction, useNavigationFooterHeight, useSafeGoBack, useTranslation } from 'core-hooks';
import { usePickupPointsStore } from 'core-stores';
import { ABox, BottomSheetFooter, Box, Button, Divider, Footer } from 'core-ui';
import { Logger } from 'core-utils';
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useUpdateCarrier } from './useUpdateCarrier';

const PLACE = 'PickupPointsListBottomSheetFooter';

/** Comes up once a point is chosen, and confirms it. */
export function PickupPointsListBottomSheetFooter(props: BottomSheetFooterProps) {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  const pickupPoint = usePickupPointsStore.use.pickupPoint();
  const { size } = useNavigationFooterHeight('small');
  const { updateAsync } = useUpdateCarrier();
  const hidden = pickupPoint?.id ? 0 : size;
  const offset = useSharedValue(hidden);
  useEffect(() => offset.set(withTiming(hidden)), [hidden, offset]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  const [confirm, isBusy] = useBusyAction(async () => {
    if (!pickupPoint?.id) return Logger.sentry.captureMessage(`${PLACE} id is undefined`);
    if (!pickupPoint.pickupPointCarrierId)
      return Logger.sentry.captureMessage(`${PLACE} pickupPointCarrierId is undefined`);
    await updateAsync(pickupPoint);
    await goBack();
  });

  return (
    <BottomSheetFooter {...props}>
      <ABox wide style={slide} aria-hidden={hidden > 0} pointerEvents={hidden > 0 ? 'none' : 'auto'}>
        <Footer size="small">
          <Divider />
          <Box px="s16" py="s12">
            <Button onPress={confirm} isLoading={isBusy}>
              {t('screens.cart.pickPoint.pickUpHere')}
            </Button>
          </Box>
        </Footer>
      </ABox>
    </BottomSheetFooter>
  );
}
