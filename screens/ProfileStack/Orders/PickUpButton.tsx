import { useStackPersonalPickups, useTranslation } from 'core-hooks';
import { Button } from 'core-ui';

interface Props {
  orderId?: string | null;
  readyForPickupAtStore?: boolean | null;
}

export function PickUpButton({ orderId, readyForPickupAtStore }: Props) {
  const { t } = useTranslation();
  const { openPickup } = useStackPersonalPickups();
  return <Button onPress={() => openPickup(orderId ?? '', Boolean(readyForPickupAtStore))}>{t('general.pick')}</Button>;
}
