/*
 * Gathers the screens around an account in one stack: signing in and registering, the steps of a
 * forgotten password, and the profile after a registration or a social sign-in. The screens move
 * between each other through the route names registered here, and their params are typed by
 * LoginParamList.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { LoginParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { Box, StatusBar } from 'core-ui';
import { startAfresh } from 'screens/startAfresh';

import { Auth } from './Auth/Auth';
import { ForgotPassword } from './ForgotPassword/ForgotPassword';
import { ForgotPasswordInfo } from './ForgotPassword/ForgotPasswordInfo';
import { ForgotPasswordNewPassword } from './ForgotPassword/ForgotPasswordNewPassword';
import { ProfileCreated } from './Profile/ProfileCreated';
import { ProfileVerified } from './Profile/ProfileVerified';

/**
 * Created once at module level. Inside the component each render would make a new navigator and
 * throw away the open screens with their state.
 */
const Stack = createStackNavigator<LoginParamList>();

/**
 * Auth is the first screen unless a navigation names another. Swiping back is turned off, so
 * screens are left through their own controls or the system's back action, which ProfileCreated
 * handles itself.
 */
export const Login = () => (
  <>
    <StatusBar isDark={false} />
    <Box flex={1}>
      <Stack.Navigator
        screenLayout={startAfresh}
        initialRouteName={Routes.AUTH}
        detachInactiveScreens
        screenOptions={{
          // Browsers would let long forms grow beyond the screen instead of scrolling inside.
          cardStyle: { flex: 1 },
          gestureDirection: 'horizontal',
          gestureEnabled: false,
          headerShown: false,
        }}
      >
        <Stack.Screen name={Routes.AUTH} component={Auth} />
        <Stack.Screen name={Routes.FORGOT_PASSWORD} component={ForgotPassword} />
        <Stack.Screen name={Routes.FORGOT_PASSWORD_INFO} component={ForgotPasswordInfo} />
        <Stack.Screen name={Routes.FORGOT_PASSWORD_NEW_PASSWORD} component={ForgotPasswordNewPassword} />
        <Stack.Screen name={Routes.PROFILE_CREATED} component={ProfileCreated} />
        <Stack.Screen name={Routes.PROFILE_VERIFIED} component={ProfileVerified} />
      </Stack.Navigator>
    </Box>
  </>
);
