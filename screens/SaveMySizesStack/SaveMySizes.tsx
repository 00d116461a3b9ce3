import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SaveMySizesParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';
import { startAfresh } from 'screens/startAfresh';

const Stack = createNativeStackNavigator<SaveMySizesParamList>();

export const SaveMySizes = () => (
  <Stack.Navigator
    screenLayout={startAfresh}
    initialRouteName={Routes.SAVE_MY_SIZES_CATEGORIES}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen name={Routes.SAVE_MY_SIZES_CATEGORIES} component={PlainScreen} />
    <Stack.Screen name={Routes.SAVE_MY_SIZES_FOOTWEAR} component={PlainScreen} />
    <Stack.Screen name={Routes.SAVE_MY_SIZES_ITEMS} component={PlainScreen} />
  </Stack.Navigator>
);
