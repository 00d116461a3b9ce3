import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  gqlClient,
  queryClient,
  useAddressQuery,
  useRaffleRegistrationQuery,
  useUserRegistrationQuery,
} from 'core-api';
import { Google } from 'core-services';
import { useRegistrationStore } from 'core-stores';
import { setCrashReporter } from 'core-utils';
import { useForm } from 'react-hook-form';
import { Keyboard, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { openShop } from '../../../../../sample-shop/shopper';
import { FormBuilder } from './FormBuilder';
import { readFormSchema } from './readFormSchema';
import { showFieldErrors } from './showFieldErrors';
import { useServerForm } from './useServerForm';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const reporter = { captureException: jest.fn(), captureMessage: jest.fn(), setContext: jest.fn() };
const submit = jest.fn();
let sending: Promise<unknown>;

let shop: Awaited<ReturnType<typeof openShop>>;
beforeAll(async () => {
  setCrashReporter(reporter);
  shop = await openShop();
});
afterAll(() => shop.close());
beforeEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
});

const enter = (country: string) => gqlClient.setEndpoint(`${shop.address}/${country}/graphql/`);

function TestForm({ fields, defaultValues }: NonNullable<ReturnType<typeof readFormSchema>>) {
  const form = useForm({ defaultValues, shouldUnregister: true });
  const send = () => {
    sending = form.handleSubmit((values) => showFieldErrors(form, submit(values)))();
  };
  return (
    <>
      <FormBuilder form={form} fields={fields} releaseId="7" />
      <Text onPress={send}>Send</Text>
    </>
  );
}

function show(text: string | null | undefined, isNestedForm = false) {
  const form = readFormSchema(text, { isNestedForm });
  if (!form) throw new Error('The schema cannot be read');
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <QueryClientProvider client={queryClient}>
        <TestForm {...form} />
      </QueryClientProvider>
    </SafeAreaProvider>,
  );
}

/** An address form with other rules, since only some fields matter to a test. */
async function showAddress(country: string, location: Record<string, unknown> = {}) {
  enter(country);
  const { formSchema } = await useAddressQuery.fetcher(gqlClient)();
  const schema = JSON.parse((formSchema?.address ?? '').replaceAll('"required":true', '"required":false'));
  Object.assign(schema.defaultValue.location, location);
  show(JSON.stringify(schema), true);
  await screen.findByText(/^\+[0-9]+$/);
}

const input = (name: string) => screen.getByTestId(`input-${name}-ID`);
const press = (element: ReturnType<typeof input>) =>
  act(async () => {
    fireEvent.press(element);
  });
const choose = async (name: string, option: string) => {
  await press(input(name));
  await press(await screen.findByText(option));
};
const send = async () => {
  submit.mockClear();
  await press(screen.getByText('Send'));
  await act(() => sending);
  return submit.mock.lastCall?.[0];
};

it('names wrong values under their fields, and sends right ones', async () => {
  enter('en');
  const { formSchema } = await useUserRegistrationQuery.fetcher(gqlClient)();
  show(formSchema?.registration);
  fireEvent.changeText(input('email'), 'alex@example');
  expect(await send()).toBeUndefined();
  expect(screen.getByText('This doesn’t look like an e-mail address')).toBeVisible();
  expect(screen.getAllByText('Please fill this in')).toHaveLength(3);

  const person = { email: 'alex@example.com', password: 'sneakers', firstName: 'Alex', lastName: 'Novak' };
  for (const [name, value] of Object.entries(person)) fireEvent.changeText(input(name), value);
  expect(await send()).toEqual(person);
});

it('offers the towns of the chosen region, and forgets them with it', async () => {
  await showAddress('ro');
  expect(input('location.city')).toBeDisabled();
  await choose('location.region', 'Cluj');
  await choose('location.city', 'Valea Mare');
  const cluj = { region: 'Cluj', region_unitId: 'RO-3', city: 'Valea Mare', city_unitId: 'RO-3-3' };
  expect((await send()).location).toMatchObject(cluj);

  await choose('location.region', 'Vâlcea');
  const elsewhere = { region: 'Vâlcea', region_unitId: 'RO-6', city: null, city_unitId: null };
  expect((await send()).location).toMatchObject(elsewhere);

  await choose('location.region', 'Vâlcea');
  expect((await send()).location).toMatchObject({ region: null, region_unitId: null });
  expect(input('location.city')).toBeDisabled();
});

it.each([
  ['places', 'input-region-ID', 'Cluj'],
  ['dial codes', 'order-phone-code-ID', 'Austria'],
])('says that %s could not be had, and asks again for them', async (_, opener, option) => {
  const request = jest.spyOn(gqlClient, 'request').mockRejectedValue(new Error('No'));
  enter('ro');
  const region = { widget: 'dynamic-select', attr: { country: 'RO' } };
  show(JSON.stringify({ properties: { region, phone: { widget: 'phone_widget' } } }));
  await press(screen.getByTestId(opener));
  await screen.findByText('Unexpected error');
  request.mockRestore();
  await press(screen.getByText('Try again'));
  await screen.findByText(option);
});

it('finds the ids of places that were saved by name', async () => {
  await showAddress('ro', { region: 'Cluj', city: 'Turda' });
  await screen.findByLabelText(/Turda/);
  expect((await send()).location).toMatchObject({ region_unitId: 'RO-3', city: 'Turda', city_unitId: 'RO-3-2' });
});

it('searches places by name, also after a failure, and empties the field with the search', async () => {
  await showAddress('bg');
  await press(input('location.city'));
  fireEvent.changeText(screen.getByPlaceholderText('Enter your location'), 'вар');
  await press(await screen.findByText('Варна'));
  expect((await send()).location).toMatchObject({ city: 'Варна', city_unitId: 'BG-3-1' });

  await press(input('location.city'));
  const request = jest.spyOn(gqlClient, 'request').mockRejectedValue(new Error('No'));
  fireEvent.changeText(screen.getByPlaceholderText('Enter your location'), 'соф');
  await screen.findByText('Unexpected error');
  request.mockRestore();
  await press(screen.getByText('Try again'));
  await screen.findByText('София');

  await act(async () => fireEvent.changeText(screen.getByPlaceholderText('Enter your location'), ''));
  expect((await send()).location).toMatchObject({ city: null, city_unitId: null });
});

it('completes a typed address, unless the shopper has moved on', async () => {
  await showAddress('at');
  const search = async (text: string) => {
    await press(input('location.street'));
    fireEvent.changeText(screen.getByPlaceholderText('Enter your location'), text);
    return screen.findByText(`${text}, Wien`);
  };
  const prediction = await search('Main');
  // Those of other countries are of no use.
  expect(screen.queryByText('Main, Berlin')).toBeNull();
  expect((await send()).location).toMatchObject({ street: 'Main', city: undefined });
  await press(prediction);
  await screen.findByLabelText(/Main Wien/);
  expect((await send()).location).toMatchObject({ street: 'Main Wien', city: 'Wien', postcode: '1010' });

  let answer = (_: object) => {};
  jest.spyOn(Google, 'searchDetails').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await press(await search('Side'));
  await press(screen.getByText('Cancel'));
  await act(async () => answer({ result: { address_components: [] } }));
  expect((await send()).location).toMatchObject({ street: 'Side', city: 'Wien' });
});

it('keeps the dial code while a number is typed', async () => {
  await showAddress('cs');
  fireEvent.changeText(input('phone'), '601234567');
  expect(await send()).toMatchObject({ dialCode: '+420', phone: '601234567' });
  fireEvent.changeText(input('phone'), '+420 777 123 456');
  expect(await send()).toMatchObject({ dialCode: '+420', phone: '777 123 456' });
  await press(screen.getByTestId('order-phone-code-ID'));
  await press(await screen.findByText('Dánsko'));
  expect(await send()).toMatchObject({ dialCode: '+45', phone: '777 123 456' });
});

it('lets a release follow its country, and leaves out fields that the app does not know', async () => {
  enter('en');
  const { formSchema } = await useRaffleRegistrationQuery.fetcher(gqlClient, { countryIsoCode: 'GB' })();
  show(formSchema?.raffleRegistration);
  await screen.findByText('+44');
  expect(reporter.captureMessage).toHaveBeenCalledWith('Unknown field type - signature', undefined);
  await choose('countryIsoCode', 'Slovakia');
  expect(useRegistrationStore.getState().registrations.get('7')?.countryIsoCode).toBe('SK');
});

it('shows what the server refuses under nested fields, too', async () => {
  await showAddress('at');
  const fields = [{ name: 'location.postcode', message: 'No such postcode' }];
  submit.mockReturnValueOnce({ response: { errors: [{ message: 'Wrong', extensions: { fields } }] } });
  await send();
  expect(screen.getByText('No such postcode')).toBeVisible();
});

it.each([
  ['closes for a street that is still missing', {}, 1],
  ['stays for the house number once there is a street', { street: 'Main Street' }, 0],
])('the keyboard %s', async (_, location, times) => {
  await showAddress('en', location);
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  fireEvent(input('company'), 'submitEditing');
  expect(dismiss).toHaveBeenCalledTimes(times);
});

const tokenForm = readFormSchema(
  '{"properties":{"city":{"widget":"string"}},"defaultValue":{"city":"Brno","token":"x"}}',
);

function WholeForm() {
  const { form } = useServerForm(tokenForm ?? { fields: [], defaultValues: {} });
  const send = form.handleSubmit((values) => submit(values));
  return <FormBuilder form={form} fields={tokenForm?.fields ?? []} onSubmit={send} />;
}

it('sends values without a field, such as a token', async () => {
  render(<WholeForm />);
  await act(async () => fireEvent(input('city'), 'submitEditing'));
  expect(submit).toHaveBeenCalledWith(expect.objectContaining({ city: 'Brno', token: 'x' }));
});
