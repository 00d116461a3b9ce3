import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { BottomTabParamList } from 'core-navigation';
import { enableFreeze } from 'react-native-screens';

import { BottomTabStack } from './BottomTabStack';

jest.mock('./BottomTab', () => ({ BottomTab: () => null }));
jest.mock('screens/HomeStack/HomeStack', () => ({ HomeStack: () => null }));
jest.mock('screens/CartStack/CartStack', () => ({ CartStack: () => null }));
jest.mock('screens/ProfileStack/ProfileStack', () => ({ ProfileStack: () => null }));

const Root = createNativeStackNavigator();
const navigation = createNavigationContainerRef<BottomTabParamList>();

it('of two quick taps on tabs the last one counts: one tab is in front', () => {
  jest.useFakeTimers();
  enableFreeze();
  const { UNSAFE_root: root } = render(
    <NavigationContainer ref={navigation}>
      <Root.Navigator>
        <Root.Screen name="Tabs" component={BottomTabStack} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const open = (...tabs: (keyof BottomTabParamList)[]) => {
    for (const tab of tabs) act(() => navigation.navigate(tab as 'Home'));
    act(() => jest.advanceTimersByTime(1000));
  };
  open('MyCart');
  open('Profile');
  open('MyCart', 'Profile');
  const inFront = root.findAll(({ type, props }) => (type as unknown) === 'RNSScreen' && props.activityState === 2);
  // The page of all tabs is one as well.
  expect(inFront).toHaveLength(2);
  jest.useRealTimers();
});
