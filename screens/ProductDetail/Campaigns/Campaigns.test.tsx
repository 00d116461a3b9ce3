/*
 * Renders three campaigns inside a real navigator, presses two of them and compares the whole list
 * of logged events, in order.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Firebase } from 'core-services';

import { Campaigns } from './Campaigns';

const logEvent = jest.spyOn(Firebase.Analytics, 'logEvent').mockResolvedValue(undefined);
const Stack = createNativeStackNavigator();

/**
 * QUIZ matches no case of the switch, so it isn't drawn but still takes index 1.
 */
const banners = [
  {
    id: '1',
    type: 'INFO',
    text: { title: 'Returns', subtitle: 'Free' },
    button: { labelShowMore: 'More', labelShowLess: 'Less' },
  },
  { id: '2', type: 'QUIZ', text: { title: 'Quiz' } },
  { id: '3', type: 'CTA', text: { title: 'Club' }, button: { label: 'Join', action: null } },
];

it('reports each press, and counts the banners that it doesn’t know', () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Product" initialParams={{ productId: '1', stack: 'Home' }}>
          {() => <Campaigns data={banners} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.queryByText('Quiz')).toBeNull();
  // The banner starts closed, so three presses report More, Less and More.
  for (let press = 0; press < 3; press += 1) fireEvent.press(screen.getByText('Returns'));
  fireEvent.press(screen.getByText('Club'));

  // Clicks are told by their action. The promotion event has none and falls back to its slot,
  // which is 2 for Club because Quiz was counted.
  const events = logEvent.mock.calls.map(([name, params]) => [name, params?.click_action ?? params?.creative_slot]);
  expect(events).toEqual([
    ['click', 'More'],
    ['click', 'Less'],
    ['click', 'More'],
    ['click', 'Join'],
    ['select_promotion', 2],
  ]);
});
