import { useStackPersonalPickups, useTranslation } from 'core-hooks';
import type { PersonalPickupRecord } from 'core-stores';

import { Center } from '../../atoms/Center';
import { FAB } from '../../atoms/FAB';
import { Svg } from '../../atoms/Svg';
import { ProgressWheel, usePickupProgress } from '../../molecules/ProgressWheel';

type Pickup = Pick<PersonalPickupRecord, 'orderId' | 'timeLeft' | 'duration' | 'status'>;

interface Props extends Pickup {
  canPress: () => boolean;
}

export function FABProgressWheel({ orderId, timeLeft, duration, status, canPress }: Props) {
  const { t } = useTranslation();
  const { goBasedOnStatus } = useStackPersonalPickups();
  const progress = usePickupProgress({ timeLeft, duration });
  const isWaiting = status === 'WAITING';
  const state = t(isWaiting ? 'general.personalPickupStatus.waiting' : 'general.personalPickupStatus.readyToPickup');
  return (
    <FAB
      onPress={() => canPress() && goBasedOnStatus(orderId, status)}
      accessibilityLabel={`${t('general.orderId', { orderId })}: ${state}`}
      style={{ boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)', borderRadius: 50 }}
    >
      <Center w="s64" h="s64" borderRadius="r50">
        <ProgressWheel
          size={60}
          strokeWidth={1}
          strokeLength={4}
          progress={progress}
          timeLeft={timeLeft}
          fontSize="4xs"
          lineHeight="s15"
          hideHours
        >
          {isWaiting ? null : <Svg name="check" color="primary.base" />}
        </ProgressWheel>
      </Center>
    </FAB>
  );
}
