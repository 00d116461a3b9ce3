import { createPlace, placeSchema } from './place';

const position = { lat: 50.1, lng: 14.4 };
const geometry = { location: position, viewport: { northeast: position, southwest: position } };
const part = (long_name: string, ...types: string[]) => ({ long_name, types });

it('reads the city and the postal code out of a place', () => {
  const address_components = [
    part('Praha', 'locality', 'political'),
    part('Praha 7', 'sublocality_level_1', 'sublocality', 'political'),
    part('170 00', 'postal_code'),
  ];
  const place = placeSchema.parse(createPlace('7', 'Main Street, Praha', { address_components, geometry }));
  expect(place).toMatchObject({ id: '7', title: 'Main Street, Praha', city: 'Praha 7', postalCode: '170 00' });
});

it('refuses a place without its address or its position', () => {
  expect(() => createPlace('7', 'Main Street', { geometry })).toThrow();
  expect(placeSchema.safeParse(createPlace('7', 'Main Street', { address_components: [] })).success).toBe(false);
});
