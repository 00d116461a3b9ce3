import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from 'core-api';
import { Text } from 'core-ui';
import { Logger } from 'core-utils';
import 'locales';

import { startAfresh } from './startAfresh';

const KEY = ['product'];
const Stack = createNativeStackNavigator();

function List() {
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  return <Text onPress={() => navigation.navigate('Product')}>the list</Text>;
}

function Product() {
  if (queryClient.getQueryData(KEY) === 'senseless') throw new Error('A product without a name');
  return <Text>the product</Text>;
}

const report = jest.spyOn(Logger.sentry, 'captureException').mockImplementation();

beforeEach(() => {
  jest.clearAllMocks();
  // React tells of every caught error in the console, too.
  jest.spyOn(console, 'error').mockImplementation();
  queryClient.setQueryData(KEY, 'senseless');
  render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={startAfresh} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Product" component={Product} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('the list'));
});
afterEach(() => queryClient.clear());

it('an error in one screen is reported once and leaves a way back to the others', async () => {
  expect(screen.getByText('Unexpected error')).toBeTruthy();
  expect(report).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Back'));
  await waitFor(() => expect(screen.queryByText('Unexpected error')).toBeNull());
  expect(screen.getByText('the list')).toBeTruthy();
});

it('trying again asks for a new answer', () => {
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.getByText('the product')).toBeTruthy();
});
