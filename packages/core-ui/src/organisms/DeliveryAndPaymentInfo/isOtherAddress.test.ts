import { isOtherAddress } from './isOtherAddress';

const delivery = {
  originId: '1',
  lastName: 'Novak',
  street: 'Camden Street',
  country: { isoCode: 'IE' },
  phone: '+353',
};

it.each([
  ['typed again, as invoices need it', { ...delivery, originId: '2', phone: '' }, false],
  ['changed in the address book since', { ...delivery, street: 'Main Street' }, false],
  ['a company’s', { ...delivery, originId: null, company: 'Acme' }, true],
  ['in another country', { ...delivery, originId: '2', country: { isoCode: 'GB' } }, true],
])('an address %s', (_, billing, isOther) => {
  expect(isOtherAddress(billing, delivery)).toBe(isOther);
});
