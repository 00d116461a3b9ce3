import { isString } from 'core-utils';

interface Place {
  id?: string | null;
  name?: string | null;
}

/** Forms keep a place's name as their value, and its id beside it. */
export const createPlaceOptions = (places: (Place | null)[] | null | undefined) =>
  (places ?? []).flatMap((place) =>
    isString(place?.name) && isString(place.id) ? [{ id: place.name, title: place.name, unitId: place.id }] : [],
  );
