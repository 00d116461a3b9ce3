import { createStackNavigator } from '@react-navigation/stack';

import { Box } from '../../atoms/Box';
import { Accordion } from './Accordion';

const rows = ['Running', 'Basketball', 'Skate', 'Trail'].map((title) => ({ id: title, title, link: { url: title } }));
const items = [
  { id: 'new', title: 'New in', contents: [], link: { url: 'https://example.com' } },
  { id: 'sneakers', title: 'Sneakers', contents: rows },
  { id: 'clothes', title: 'Clothes', contents: rows.slice(1) },
];

const Stack = createStackNavigator();
const Menu = () => <Accordion items={items} onPressItem={() => undefined} />;

export default () => (
  <Box h={600} mx={-16}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Menu" component={Menu} />
    </Stack.Navigator>
  </Box>
);
