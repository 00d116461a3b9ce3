import { createStackNavigator } from '@react-navigation/stack';
import type { OnboardingParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { Box } from 'core-ui';
import { startAfresh } from 'screens/startAfresh';

import { Navigation } from './Navigation';
import { NotificationsPermissions } from './NotificationsPermissions/NotificationsPermissions';
import { Welcome } from './Welcome/Welcome';
import { WelcomeClub } from './WelcomeClub/WelcomeClub';

const Stack = createStackNavigator<OnboardingParamList>();

/** The later steps are transparent: the first one, with its video and the backdrop, lives on beneath them. */
export const Steps = () => (
  <Box flex={1}>
    <Navigation />
    <Stack.Navigator
      screenLayout={startAfresh}
      initialRouteName={Routes.WELCOME}
      detachInactiveScreens
      screenOptions={{
        presentation: 'transparentModal',
        animation: 'fade',
        cardStyle: { backgroundColor: 'transparent', flex: 1 },
        gestureEnabled: true,
        headerShown: false,
      }}
    >
      <Stack.Screen name={Routes.WELCOME} component={Welcome} />
      <Stack.Screen name={Routes.NOTIFICATIONS} component={NotificationsPermissions} />
      <Stack.Screen name={Routes.WELCOME_CLUB} component={WelcomeClub} />
    </Stack.Navigator>
  </Box>
);
