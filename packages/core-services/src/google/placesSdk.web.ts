import { createStandIn } from '../standIn';
import type { PlacesSdk } from './placesSdk.types';

const CITIES = [
  { country: 'at', name: 'Wien', postcode: '1010', lat: 48.2079, lng: 16.3872 },
  { country: 'cz', name: 'Praha', postcode: '110 00', lat: 50.0924, lng: 14.4521 },
  { country: 'cz', name: 'Brno', postcode: '602 00', lat: 49.1951, lng: 16.6068 },
  { country: 'de', name: 'Berlin', postcode: '10115', lat: 52.5199, lng: 13.4103 },
  { country: 'es', name: 'Madrid', postcode: '28001', lat: 40.4172, lng: -3.7032 },
  { country: 'fr', name: 'Paris', postcode: '75001', lat: 48.8563, lng: 2.3593 },
  { country: 'gb', name: 'London', postcode: 'EC1A 1AA', lat: 51.5088, lng: -0.1112 },
  { country: 'it', name: 'Roma', postcode: '00184', lat: 41.9002, lng: 12.4987 },
  { country: 'pl', name: 'Warszawa', postcode: '00-001', lat: 52.2332, lng: 21.0158 },
  { country: 'sk', name: 'Bratislava', postcode: '811 01', lat: 48.1498, lng: 17.1097 },
];

/** Finds the typed street in every city of the country that is asked for. */
export const placesSdk = createStandIn<PlacesSdk>('places', {
  autocomplete: async ({ input = '', components = '' }) => {
    const country = components.replace('country:', '').toLowerCase();
    const inCountry = CITIES.filter((city) => city.country === country);
    const cities = inCountry.length > 0 ? inCountry : CITIES;
    return {
      predictions: cities.map(({ name }) => ({ place_id: `${name}|${input}`, description: `${input}, ${name}` })),
    };
  },
  details: async ({ placeid = '' }) => {
    const [cityName, street = ''] = placeid.split('|');
    const city = CITIES.find(({ name }) => name === cityName);
    if (!city) return {};
    const { name, postcode, lat, lng } = city;
    return {
      result: {
        address_components: [
          { long_name: street, types: ['route'] },
          { long_name: name, types: ['locality', 'political'] },
          { long_name: postcode, types: ['postal_code'] },
        ],
        geometry: {
          location: { lat, lng },
          viewport: {
            northeast: { lat: lat + 0.01, lng: lng + 0.01 },
            southwest: { lat: lat - 0.01, lng: lng - 0.01 },
          },
        },
      },
    };
  },
});
