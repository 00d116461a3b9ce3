import { Config } from 'core-config';
import { Google } from 'core-services';
import { useUserStore } from 'core-stores';

import { createPlace, placeSchema } from './place';

const FIELDS = 'address_component,formatted_address,name,adr_address,geometry';

/** What every question about addresses says. Who has no shop yet has no language either. */
export function createPlaceQuery() {
  const { language } = useUserStore.getState();
  return { key: Config.GOOGLE_AUTOCOMPLETE_API_KEY, types: 'address', ...(language && { language }) };
}

/** Turns a prediction into a place with its city and postal code. Fails when the details are missing or unusable. */
export async function fetchPlace(id: string, title: string) {
  const { result } = await Google.searchDetails({ placeid: id, query: { fields: FIELDS, ...createPlaceQuery() } });
  return placeSchema.parse(createPlace(id, title, result));
}
