import { mapFormValuesToRegistrationInput } from './mapFormValuesToRegistrationInput';

const values = {
  city: 'Brno',
  street: 'Masarykova',
  email: 'a@example.com',
  phone: '777 123 456',
  dialCode: '+420',
  firstName: 'Anna',
  lastName: 'Nová',
  postcode: '',
};

it('sends what is there, and nothing for what is empty', () => {
  const input = mapFormValuesToRegistrationInput({ raffleId: '1', sizeId: '2', values });
  expect(input).toMatchObject({ raffleId: '1', sizeId: '2', firstName: 'Anna', registrationId: null });
  expect(input.phone.replace(/\s/g, '')).toBe('+420777123456');
  expect(input.delivery).toMatchObject({ city: 'Brno', postcode: null });
});

it.each(Object.keys(values).filter((name) => name !== 'postcode'))('fails without %s', (name) => {
  const create = () =>
    mapFormValuesToRegistrationInput({ raffleId: '1', sizeId: '2', values: { ...values, [name]: '' } });
  expect(create).toThrow('Required fields are missing');
});
