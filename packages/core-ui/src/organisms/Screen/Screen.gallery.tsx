/*
 * Sets sample screens below one another, one for each value of `exit`: the default arrow, a cross
 * at the right of a modal screen, a cross at the left beside a text action, and no way out.
 */
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TopNavigation } from '../TopNavigation';
import { Screen } from './Screen';

const content = (
  <Box p="s16">
    <Text>Content</Text>
  </Box>
);

export default () => (
  <Box gap="s24" mx={-16}>
    <Screen title="The usual one">{content}</Screen>
    <Screen title="Over another screen" modal exit="CloseRight">
      {content}
    </Screen>
    <Screen
      title="With an action"
      exit="Close"
      accessoryRight={<TopNavigation.TextAction onPress={() => undefined}>Skip</TopNavigation.TextAction>}
    >
      {content}
    </Screen>
    <Screen title="The first of a tab" titleFontSize="lg" textAlign="left" exit={false}>
      {content}
    </Screen>
  </Box>
);
