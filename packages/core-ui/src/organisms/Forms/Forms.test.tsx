import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { gqlClient, queryClient, useAddressQuery, useUserRegistrationQuery } from 'core-api';
import { ThemeProviders } from 'core-theme';
import { useForm } from 'react-hook-form';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { openShop } from '../../../../../sample-shop/shopper';
import { FormBuilder } from './FormBuilder';
import { readFormSchema } from './readFormSchema';

let shop: Awaited<ReturnType<typeof openShop>>;
beforeAll(async () => {
  shop = await openShop();
});
afterAll(() => shop.close());
beforeEach(() => queryClient.clear());

const submit = jest.fn();

function TestForm({ fields, defaultValues }: NonNullable<ReturnType<typeof readFormSchema>>) {
  const form = useForm({ defaultValues, shouldUnregister: true });
  return (
    <>
      <FormBuilder form={form} fields={fields} />
      <Text onPress={form.handleSubmit((values) => submit(values))}>Send</Text>
    </>
  );
}

function show(text: string | null | undefined, options?: Parameters<typeof readFormSchema>[1]) {
  const form = readFormSchema(text, options);
  if (!form) throw new Error('The schema cannot be read');
  return render(<TestForm {...form} />, {
    wrapper: ({ children }) => (
      <SafeAreaProvider
        initialMetrics={{
          frame: { x: 0, y: 0, width: 390, height: 844 },
          insets: { top: 0, left: 0, right: 0, bottom: 0 },
        }}
      >
        <ThemeProviders app="trovana">
          <QueryClientProvider client={queryClient}>
            <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
          </QueryClientProvider>
        </ThemeProviders>
      </SafeAreaProvider>
    ),
  });
}

const input = (name: string) => screen.getByTestId(`input-${name}-ID`);
const press = async (element: ReturnType<typeof input>) => {
  await act(async () => fireEvent.press(element));
};

test('wrong values are named under their fields', async () => {
  gqlClient.setEndpoint(`${shop.address}/en/graphql/`);
  const { formSchema } = await useUserRegistrationQuery.fetcher(gqlClient)();
  show(formSchema?.registration);
  fireEvent.changeText(input('email'), 'alex@example');
  await press(screen.getByText('Send'));
  expect(screen.getByText('This doesn’t look like an e-mail address')).toBeVisible();
  expect(screen.getAllByText('Please fill this in')).toHaveLength(3);
  expect(submit).not.toHaveBeenCalled();
});

test('regions', async () => {
  gqlClient.setEndpoint(`${shop.address}/ro/graphql/`);
  const { formSchema } = await useAddressQuery.fetcher(gqlClient)();
  show(formSchema?.address, { isNestedForm: true });
  await press(input('location.region'));
  await waitFor(() => screen.getByText('Cluj'));
});
