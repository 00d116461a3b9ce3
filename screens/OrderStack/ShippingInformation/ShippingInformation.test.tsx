import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { gqlClient, QueryClient, queryClient, useCartQuery } from 'core-api';
import { useRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import 'locales';

import { ShippingInformation } from './ShippingInformation';
import { type Draft, DraftContext } from './shippingForm';

const field = (title: string) => ({ widget: 'string', title });
const name = { type: 'object', properties: { firstName: field('First name'), lastName: field('Last name') } };
const billing = { type: 'object', properties: { name, company: field('Company') } };
const schema = {
  properties: { email: field('Email'), note: field('Note'), billingAddress: billing },
  defaultValue: { email: 'ann@example.com', note: 'Ring twice' },
};

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const Stack = createNativeStackNavigator();

function Checkout({ isOpen }: { isOpen: boolean }) {
  const draft = useRef<Draft>(null);
  return (
    <DraftContext.Provider value={draft}>
      {isOpen && (
        <Stack.Navigator>
          <Stack.Screen name="CartOrderShippingInformation" component={ShippingInformation} />
        </Stack.Navigator>
      )}
    </DraftContext.Provider>
  );
}

const draw = (isOpen: boolean) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <QueryClient>
      <NavigationContainer>
        <Checkout isOpen={isOpen} />
      </NavigationContainer>
    </QueryClient>
  </SafeAreaProvider>
);

const read = (label: string) => screen.getByLabelText(label).props.value;

it('what was typed stands there again after a step back, and the rest is as the shop has it now', async () => {
  const cart = { items: [], selectedCountry: { isoCode: 'CZ' } };
  queryClient.setQueryData(useCartQuery.getKey(), { cart });
  const answer = { cart, checkout: { contactForm: { schema: JSON.stringify(schema), type: 'ADDRESS_FORM_PARTIAL' } } };
  const request = jest.spyOn(gqlClient, 'request').mockResolvedValue(answer as never);
  const { rerender } = render(draw(true));
  fireEvent.changeText(await screen.findByLabelText('Note'), 'Ring once');
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  fireEvent.changeText(screen.getByLabelText('Company'), 'Acme');

  rerender(draw(false));
  const later = { ...schema, defaultValue: { email: 'lee@example.com', note: 'Ring twice' } };
  request.mockResolvedValue({
    checkout: { contactForm: { schema: JSON.stringify(later), type: 'ADDRESS_FORM_PARTIAL' } },
  });
  rerender(draw(true));
  await screen.findByDisplayValue('lee@example.com');
  expect(['Note', 'Company'].map(read)).toEqual(['Ring once', 'Acme']);
  queryClient.clear();
});
