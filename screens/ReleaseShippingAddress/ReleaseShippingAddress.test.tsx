import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useRegistrationStore } from 'core-stores';

import { renderScreen } from '../../sample-shop/renderScreen';
import { visitShop } from '../../sample-shop/visitShop';
import { ReleaseShippingAddress } from './ReleaseShippingAddress';

visitShop();

const input = (name: string) => screen.getByTestId(`input-${name}-ID`);
const type = (name: string, text: string) => fireEvent.changeText(input(name), text);
async function pickCountry(name: string) {
  fireEvent.press(input('countryIsoCode'));
  await act(async () => fireEvent.press(screen.getByText(name)));
}

beforeEach(async () => {
  const { setCountryIsoCode, setSize } = useRegistrationStore.getState();
  setSize('9001', { id: '1', unit: 'eur' });
  setCountryIsoCode('9001', null);
  renderScreen(ReleaseShippingAddress, { releaseId: '9001' });
  await waitFor(() => input('email'));
  type('email', 'anna@example.com');
});

it('keeps what was typed as the country changes, as far as the other form can hold it', async () => {
  type('city', 'Leeds');
  await pickCountry('Germany');
  await screen.findByText('+49');
  expect(input('email').props.value).toBe('anna@example.com');
  expect(input('city').props.value).toBe('Leeds');

  // Romania offers its cities in a list.
  await pickCountry('Romania');
  await screen.findByText('+40');
  expect(input('email').props.value).toBe('anna@example.com');
  fireEvent.press(screen.getByText('Confirm'));
  await screen.findByLabelText('City, Please fill this in');
});

it('has the shop’s own values again with the first country, but a typed number keeps its dial code', async () => {
  await pickCountry('Germany');
  await screen.findByText('+49');
  await pickCountry('Ireland');
  await screen.findByText('+353');
  type('phone', '851234567');
  await pickCountry('Germany');
  expect(screen.getByText('+353')).toBeVisible();
});

it('offers another country where the chosen one’s form fails, and says where nothing is sent to', async () => {
  const { setCountryIsoCode } = useRegistrationStore.getState();
  act(() => setCountryIsoCode('9001', 'LU'));
  await screen.findByText('Unexpected error');
  expect(input('countryIsoCode')).toBeVisible();
  act(() => setCountryIsoCode('9001', 'CH'));
  await screen.findByText(/^Choose a country: .*Germany/);
  expect(input('email').props.value).toBe('anna@example.com');
});
