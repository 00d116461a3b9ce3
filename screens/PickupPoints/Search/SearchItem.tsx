import { showError } from 'core-api';
import { fetchPlace, type Place, useBusyAction } from 'core-hooks';
import { Link } from 'core-ui';

import type { PlaceSearch } from './useSearchPickupPoints';

export type Prediction = PlaceSearch['items'][number];

interface Props {
  item: Prediction;
  onPressItem: (place: Place) => void;
}

/** One predicted address. Where it lies is asked for once it is pressed. */
export function SearchItem({ item, onPressItem }: Props) {
  const [press, isLoading] = useBusyAction(async () => {
    try {
      onPressItem(await fetchPlace(item.place_id, item.description));
    } catch (error) {
      showError(error);
    }
  });
  return <Link title={item.description} onPress={press} isLoading={isLoading} />;
}
