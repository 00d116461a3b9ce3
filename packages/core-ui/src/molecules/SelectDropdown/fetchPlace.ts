import { Config } from 'core-config';
import { createPlace, placeSchema } from 'core-hooks';
import { Google } from 'core-services';
import { useUserStore } from 'core-stores';

import type { SelectDropdownItem } from './SelectDropdown.types';

const FIELDS = 'address_component,formatted_address,name,adr_address,geometry';

/** Turns a prediction into a place with its city and postal code. Fails when the details are missing or unusable. */
export async function fetchPlace({ id, title }: SelectDropdownItem) {
  const { result } = await Google.searchDetails({
    placeid: id,
    query: {
      fields: FIELDS,
      key: Config.GOOGLE_AUTOCOMPLETE_API_KEY,
      language: String(useUserStore.getState().language),
      types: 'address',
    },
  });
  return placeSchema.parse(createPlace(id, title, result));
}
