import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { useBusyAction, useNavigationFooterHeight, useSafeGoBack, useSlideUp, useTranslation } from 'core-hooks';
import { usePickupPointsStore } from 'core-stores';
import { ABox, BottomSheetFooter, Box, Button, Divider, Footer } from 'core-ui';
import { Logger } from 'core-utils';

import { useUpdateCarrier } from './useUpdateCarrier';

const PLACE = 'PickupPointsListBottomSheetFooter';

/** Comes up once a point is chosen, and confirms it. */
export function PickupPointsListBottomSheetFooter(props: BottomSheetFooterProps) {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  const pickupPoint = usePickupPointsStore.use.pickupPoint();
  const { size } = useNavigationFooterHeight('small');
  const { updateAsync } = useUpdateCarrier();
  const isShown = Boolean(pickupPoint?.id);
  const slide = useSlideUp(isShown, size);

  const [confirm, isBusy] = useBusyAction(async () => {
    if (!pickupPoint?.id) return Logger.sentry.captureMessage(`${PLACE} id is undefined`);
    if (!pickupPoint.pickupPointCarrierId)
      return Logger.sentry.captureMessage(`${PLACE} pickupPointCarrierId is undefined`);
    await updateAsync(pickupPoint);
    await goBack();
  });

  return (
    // Its place takes presses even while it is away: a failed list could not be asked for again.
    <BottomSheetFooter {...props} style={{ pointerEvents: isShown ? 'auto' : 'none' }}>
      <ABox wide style={slide} aria-hidden={!isShown}>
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
