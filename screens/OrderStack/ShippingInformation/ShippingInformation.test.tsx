import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { gqlClient, QueryClient, queryClient, useCartQuery, useContactFormQuery } from 'core-api';
import { forgetContactDraft as forget, useUserStore } from 'core-stores';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import 'locales';

import { ShippingInformation } from './ShippingInformation';

const field = (title: string) => ({ widget: 'string', title });
const group = (properties: object) => ({ type: 'object', properties });
const name = { firstName: field('First name'), lastName: field('Last name') };
const schema = {
  properties: {
    email: field('Email'),
    note: field('Note'),
    billingAddress: group({ name: group(name), company: field('Company') }),
  },
  defaultValue: { email: 'ann@example.com', note: 'Ring twice' },
};

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const Stack = createNativeStackNavigator();

const draw = (isOpen: boolean) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <QueryClient>
      <NavigationContainer>
        {isOpen && (
          <Stack.Navigator>
            <Stack.Screen name="CartOrderShippingInformation" component={ShippingInformation} />
          </Stack.Navigator>
        )}
      </NavigationContainer>
    </QueryClient>
  </SafeAreaProvider>
);

/** A step back and forward again. */
async function comeBack({ rerender }: ReturnType<typeof render>) {
  rerender(draw(false));
  // The step never shows an old form.
  await waitFor(() => expect(queryClient.getQueryData(useContactFormQuery.getKey())).toBeUndefined());
  rerender(draw(true));
  await screen.findByLabelText('Email');
}

const read = (label: string) => screen.getByLabelText(label).props.value;
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/** What the shop asks for from now on. */
function ask(form: object, contactFormType = 'ADDRESS_FORM_PARTIAL', isoCode = 'CZ', consents: object[] = []) {
  const cart = { items: [], selectedCountry: { isoCode } };
  queryClient.setQueryData(useCartQuery.getKey(), { cart });
  const contactForm = { schema: JSON.stringify(form), type: contactFormType };
  const answer = { cart, checkout: { contactForm }, formSchema: { consents } };
  jest.spyOn(gqlClient, 'request').mockResolvedValue(answer as never);
}

afterEach(() => queryClient.clear());

it('what was typed stands there again after a step back, and the rest is as the shop has it now', async () => {
  ask(schema);
  const view = render(draw(true));
  await screen.findByLabelText('Note');
  type('Note', 'Ring once');
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  type('Company', 'Acme');

  ask({ ...schema, defaultValue: { email: 'lee@example.com', note: 'Ring twice' } });
  await comeBack(view);
  expect(['Email', 'Note', 'Company'].map(read)).toEqual(['lee@example.com', 'Ring once', 'Acme']);

  // Whoever uses the phone next gets nothing of it: a customer after a guest, a guest after a customer, the next order.
  for (const end of [() => useUserStore.getState().signIn('token', 'lee'), useUserStore.getState().setToken, forget]) {
    type('Note', 'Ring once');
    await comeBack(view);
    expect(read('Note')).toBe('Ring once');
    act(() => end());
    await comeBack(view);
    expect(read('Note')).toBe('Ring twice');
  }
});

it('who gets the order depends neither on the country nor on the way of delivery', async () => {
  const location = group({ city: field('City') });
  const whole = { properties: { deliveryAddress: group({ email: field('Email'), name: group(name), location }) } };
  const person = { 'First name': 'Ann', 'Last name': 'Lee', Email: 'ann@example.com' };
  const labels = Object.keys(person);
  ask(whole, 'ADDRESS_FORM_FULL');
  const view = render(draw(true));
  await screen.findByLabelText('City');
  for (const [label, text] of Object.entries({ ...person, City: 'Brno' })) type(label, text);

  ask(whole, 'ADDRESS_FORM_FULL', 'DE');
  await comeBack(view);
  expect([...labels, 'City'].map(read)).toEqual([...Object.values(person), '']);
  ask({ properties: { ...name, email: field('Email') } }, 'ADDRESS_FORM_PARTIAL', 'DE');
  await comeBack(view);
  expect(labels.map(read)).toEqual(Object.values(person));
  ask(whole, 'ADDRESS_FORM_FULL');
  await comeBack(view);
  expect([...labels, 'City'].map(read)).toEqual([...Object.values(person), 'Brno']);
});

it('a consent that was given to one shop is none to the next', async () => {
  ask(schema, undefined, undefined, [{ versionId: 'news', titlePerex: 'Send me news' }]);
  const view = render(draw(true));
  const findConsent = () => screen.findByRole('switch', { name: /Send me news/ });
  fireEvent(await findConsent(), 'valueChange', true);
  await comeBack(view);
  expect(await findConsent()).toBeChecked();
  act(() => useUserStore.getState().setShop({ id: 'another' }));
  await comeBack(view);
  expect(await findConsent()).not.toBeChecked();
});
