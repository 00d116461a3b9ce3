import { useParams } from 'core-hooks';
import { usePersonalPickupsStore } from 'core-stores';
import { spacing } from 'core-theme';
import { AScrollView, Box, Divider } from 'core-ui';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { PickupFooter } from '../PickupFooter';
import { usePickingStatus } from '../usePickingStatus';
import { PersonalPickupPickingDetail } from './PersonalPickupPickingDetail';
import { PersonalPickupPickingHeader } from './PersonalPickupPickingHeader';
import { PersonalPickupPickingHero } from './PersonalPickupPickingHero';
import { PersonalPickupPickingProducts } from './PersonalPickupPickingProducts';
import { SIZE } from './size';

/** While the store prepares the order. */
export function PersonalPickupPicking() {
  const { orderId = '' } = useParams('PersonalPickupPicking');
  usePickingStatus(orderId);
  const pickup = usePersonalPickupsStore(({ pickups }) => pickups.get(orderId));
  const scrollY = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  return (
    <Box flex={1} bg="backgroundLight">
      {pickup ? (
        <AScrollView
          onScroll={follow}
          scrollEventThrottle={16}
          alwaysBounceVertical={false}
          overScrollMode="never"
          style={{ flex: 1 }}
        >
          <PersonalPickupPickingHero scrollY={scrollY} size={SIZE} {...pickup} />
          <Box bg="surface.light" style={{ paddingBottom: spacing.s144 }}>
            <Divider />
            <PersonalPickupPickingDetail orderId={orderId} />
            <PersonalPickupPickingProducts orderId={orderId} />
          </Box>
        </AScrollView>
      ) : (
        <Box flex={1} />
      )}
      <PersonalPickupPickingHeader scrollY={scrollY} timeLeft={pickup?.timeLeft} />
      <PickupFooter />
    </Box>
  );
}
