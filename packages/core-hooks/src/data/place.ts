import type { PlaceDetails } from 'core-services';
import { type Guarded, number, optional, record, text } from 'core-utils';

const position = record({ lat: number, lng: number });

const isPlace = record({
  /** Google's id of the place. */
  id: text,
  title: text,
  city: optional(text),
  postalCode: optional(text),
  geometry: record({ location: position, viewport: record({ northeast: position, southwest: position }) }),
});

export type Place = Guarded<typeof isPlace>;

export const placeSchema = {
  parse(place: unknown): Place {
    if (!isPlace(place)) throw new Error('A place lacks its position');
    return place;
  },
};

const CITY = ['locality', 'postal_town'];
/** Villages and city districts that belong to no town of their own. */
const CITY_PART = ['sublocality_level_1', 'sublocality', 'political', 'administrative_area_level_2'];

/** Picks out of a place's details what forms and maps need. `placeSchema` tells whether all of it was there. */
export function createPlace(id: string, title: string, details?: PlaceDetails) {
  const components = details?.address_components;
  if (!components) throw new Error(`The place "${title}" came without its address`);
  const findName = (isFitting: (types: string[]) => boolean) =>
    components.find(({ types }) => isFitting(types))?.long_name;
  return {
    id,
    title,
    city:
      findName((types) => types.some((type) => CITY.includes(type))) ??
      findName((types) => types.every((type) => CITY_PART.includes(type))),
    postalCode: findName((types) => types.every((type) => type === 'postal_code')),
    geometry: { location: details.geometry?.location, viewport: details.geometry?.viewport },
  };
}
