import { createPlace, placeSchema } from './place';

const position = { lat: 50.1, lng: 14.4 };
const geometry = { location: position, viewport: { northeast: position, southwest: position } };
const part = (long_name: string, ...types: string[]) => ({ long_name, types });

const district = part('Praha 7', 'sublocality_level_1', 'sublocality', 'political');

it.each([
  ['the town before its district', [district, part('Praha', 'locality', 'political')], 'Praha'],
  ['a British post town', [part('Leeds', 'postal_town')], 'Leeds'],
  ['the district where no town is named', [part('Main Street', 'route'), district], 'Praha 7'],
])('takes %s for the city', (_, components, city) => {
  const address_components = [...components, part('170 00', 'postal_code')];
  const place = placeSchema.parse(createPlace('7', 'Main Street', { address_components, geometry }));
  expect(place).toMatchObject({ id: '7', title: 'Main Street', city, postalCode: '170 00' });
});

it('refuses a place without its address or its position', () => {
  expect(() => createPlace('7', 'Main Street', { geometry })).toThrow();
  expect(() => placeSchema.parse(createPlace('7', 'Main Street', { address_components: [] }))).toThrow();
});
