import { createStackNavigator } from '@react-navigation/stack';
import type { LoginParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { Box, StatusBar } from 'core-ui';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';

const Stack = createStackNavigator<LoginParamList>();

export const Login = () => (
  <>
    <StatusBar isDark={false} />
    <Box flex={1}>
      <Stack.Navigator
        initialRouteName={Routes.AUTH}
        detachInactiveScreens
        screenOptions={{ gestureDirection: 'horizontal', gestureEnabled: false, headerShown: false }}
      >
        <Stack.Screen name={Routes.AUTH} component={PlainScreen} />
        <Stack.Screen name={Routes.FORGOT_PASSWORD} component={PlainScreen} />
        <Stack.Screen name={Routes.FORGOT_PASSWORD_INFO} component={PlainScreen} />
        <Stack.Screen name={Routes.FORGOT_PASSWORD_NEW_PASSWORD} component={PlainScreen} />
        <Stack.Screen name={Routes.PROFILE_CREATED} component={PlainScreen} />
        <Stack.Screen name={Routes.PROFILE_VERIFIED} component={PlainScreen} />
      </Stack.Navigator>
    </Box>
  </>
);
