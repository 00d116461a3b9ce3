import type { PlaceQuery, PlacesSdk } from './placesSdk.types';

const API = 'https://maps.googleapis.com/maps/api/place';

async function ask(service: string, query: PlaceQuery) {
  const response = await fetch(`${API}/${service}/json?${new URLSearchParams(query)}`);
  if (!response.ok) throw new Error(`[Google] - places "${service}" was answered with ${response.status}`);
  const answer = await response.json();
  // A refused key or a used-up quota comes as a good answer with a bad status.
  if (answer.status !== 'OK' && answer.status !== 'ZERO_RESULTS')
    throw new Error(`[Google] - places "${service}" failed with ${answer.status}`);
  return answer;
}

export const placesSdk: PlacesSdk = {
  autocomplete: (query) => ask('autocomplete', query),
  details: (query) => ask('details', query),
};
