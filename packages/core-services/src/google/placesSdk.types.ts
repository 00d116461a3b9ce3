export type PlaceQuery = Record<string, string>;
type PlacePrediction = { place_id: string; description: string };
type PlaceAddressComponent = { long_name: string; types: string[] };
type Position = { lat: number; lng: number };

export type PlaceDetails = {
  address_components?: PlaceAddressComponent[];
  geometry?: { location?: Position; viewport?: { northeast: Position; southwest: Position } };
};

export type PlacesSdk = {
  autocomplete(query: PlaceQuery): Promise<{ predictions: PlacePrediction[] }>;
  details(query: PlaceQuery): Promise<{ result?: PlaceDetails }>;
};
