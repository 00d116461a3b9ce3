import { showError } from 'core-api';
import { Config } from 'core-config';
import { createPlace, type Place, placeSchema, useBusyAction } from 'core-hooks';
import { Google } from 'core-services';
import { useUserStore } from 'core-stores';
import { Link } from 'core-ui';

import type { PlaceSearch } from './useSearchPickupPoints';

export type Prediction = PlaceSearch['items'][number];

const FIELDS = 'address_component,formatted_address,name,adr_address,geometry';

interface Props {
  item: Prediction;
  onPressItem: (place: Place) => void;
}

/** One predicted address. Where it lies is asked for once it is pressed. */
export function SearchItem({ item, onPressItem }: Props) {
  const language = useUserStore.use.language();
  const [press, isLoading] = useBusyAction(async () => {
    const query = {
      fields: FIELDS,
      key: Config.GOOGLE_AUTOCOMPLETE_API_KEY,
      language: String(language),
      types: 'address',
    };
    try {
      const { result } = await Google.searchDetails({ placeid: item.place_id, query });
      onPressItem(placeSchema.parse(createPlace(item.place_id, item.description, result)));
    } catch (error) {
      showError(error);
    }
  });
  return <Link title={item.description} onPress={press} isLoading={isLoading} />;
}
