import { mapFormValuesToRegistrationInput } from './mapFormValuesToRegistrationInput';

const needed = {
  city: 'Brno',
  street: 'Masarykova',
  email: 'a@example.com',
  phone: '777 123 456',
  dialCode: '+420',
  firstName: 'Anna',
  lastName: 'Nová',
};
const values = { ...needed, postcode: '', streetNumber: 12 };

it('sends what is there, and nothing for what is empty', () => {
  const input = mapFormValuesToRegistrationInput({ raffleId: '1', sizeId: '2', values });
  expect(input).toMatchObject({ raffleId: '1', sizeId: '2', firstName: 'Anna', registrationId: null });
  expect(input.phone.replace(/\s/g, '')).toBe('+420777123456');
  expect(input.delivery).toMatchObject({ city: 'Brno', postcode: null, streetNumber: '12' });
});

it.each(Object.keys(needed))('fails without %s', (name) => {
  const create = () =>
    mapFormValuesToRegistrationInput({ raffleId: '1', sizeId: '2', values: { ...values, [name]: '' } });
  expect(create).toThrow('Required fields are missing');
});
