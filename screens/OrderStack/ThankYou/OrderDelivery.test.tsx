import { render, screen } from '@testing-library/react-native';
import 'locales';

import { OrderDelivery } from './OrderDelivery';

const store = { address: { name: 'Na Příkopě', city: 'Praha', street: 'Na Příkopě 1', zip: '110 00' } };
const pickupPoint = { address: { city: 'Brno', street: 'Lípová 2', zip: '602 00' } };
const deliveryAddress = { alias: 'Home', firstName: 'Alex', lastName: 'Novak' };
const everywhere = { pickupPoint, deliveryAddress };

it.each([
  [
    'a point of a carrier that has stores, too',
    { pickupPointCarrier: 'BOX', store },
    everywhere,
    'Brno, Lípová 2, 602 00',
  ],
  ['a carrier’s store', { store }, everywhere, 'Na Příkopě'],
  ['an address', {}, everywhere, 'Novak'],
  ['no point where one is needed', { pickupPointCarrier: 'BOX', store }, { deliveryAddress }, undefined],
])('%s', (_, carrier, places, expected) => {
  render(<OrderDelivery carrier={carrier} {...places} />);
  const shown = ['Brno, Lípová 2, 602 00', 'Na Příkopě', 'Novak', 'Home'].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(expected ? [expected] : []);
});
