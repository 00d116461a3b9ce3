import { createPlace, placeSchema } from './place';

const names = { street: ['route'], district: ['sublocality_level_1', 'sublocality', 'political'] };
const component = ([long_name, types]: [string, string[]]) => ({ long_name, types });
const corner = { lat: 50, lng: 14 };
const geometry = { location: corner, viewport: { northeast: corner, southwest: corner } };

test.each([
  ['the town before its district', { locality: ['locality', 'political'] }, 'locality'],
  ['a British post town', { town: ['postal_town'] }, 'town'],
  ['the district of a place without a town', {}, 'district'],
])('the city of an address: %s', (_title, more, city) => {
  const details = { address_components: Object.entries({ ...names, ...more }).map(component), geometry };
  const place = placeSchema.parse(createPlace('id', 'Main Street 1', details));
  expect(place).toEqual({ id: 'id', title: 'Main Street 1', city, postalCode: undefined, geometry });
});

test('a place without an address or a position is refused', () => {
  expect(() => createPlace('id', 'Main Street 1')).toThrow();
  expect(placeSchema.safeParse(createPlace('id', 'Main Street 1', { address_components: [] })).success).toBe(false);
});
