import { keepPreviousData } from '@tanstack/react-query';
import { type CarrierDataFragment, gqlClient, type MoneyDataFragment, useCheckoutQuery } from 'core-api';
import { useTranslation } from 'core-hooks';
import type { SegmentedControlOption } from 'core-ui';

export interface Carrier {
  id: string;
  icon: string;
  priceMoney: MoneyDataFragment;
  deliveryDate?: string | null;
}

/** A network to choose, and what it costs. The choice of all of them has no price. */
type CarrierOption = SegmentedControlOption & Pick<CarrierDataFragment, 'priceMoney'>;

type Offered = CarrierDataFragment & { pickupPointCarrier: string; icon: string };

const isOffered = (carrier: CarrierDataFragment): carrier is Offered =>
  typeof carrier.pickupPointCarrier === 'string' && typeof carrier.icon === 'string';

/** The carriers of the checkout that deliver to pickup points, by the code of their network. */
export function useCarriers() {
  const { t } = useTranslation();
  const { data, isPending } = useCheckoutQuery(gqlClient, undefined, { placeholderData: keepPreviousData });
  const offered = (data?.checkout?.carriers ?? []).filter(isOffered);

  const carrier: Partial<Record<string, Carrier>> = {};
  for (const { pickupPointCarrier, id, icon, priceMoney, deliveryDate } of offered)
    if (id && priceMoney) carrier[pickupPointCarrier] = { deliveryDate, icon, id, priceMoney };

  const options: CarrierOption[] = offered.map(({ icon, pickupPointCarrier, priceMoney }, index) => ({
    icon,
    id: pickupPointCarrier,
    index,
    priceMoney,
  }));
  if (options.length > 1) {
    options.push({ id: options.map(({ id }) => id).join(','), index: offered.length, title: t('general.total') });
  }
  return { carrier, options, isLoading: isPending };
}
