/*
 * Shows list rows in the combinations that change their look: a group of three with dividers, a
 * VIP row standing alone, and both skeleton shapes. In the group the first row rounds its top, the
 * last its bottom, and the middle one passes no roundness, so its corners stay square.
 */
import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Divider } from '../../atoms/Divider';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { ListItem } from './ListItem';
import { ListItemRoundness } from './roundness';
import { ListItemVariantsType } from './variants';

/**
 * Does nothing, but it has to be passed: a row without `onPress` is disabled and would not show
 * its pressed colour.
 */
const press = () => undefined;

/**
 * The last row of the group leaves `onPress` out and replaces the arrow with a text.
 */
export default () => (
  <Box gap="s16" bg="backgroundXLight" m={-16} p="s16">
    <Box>
      <ListItem title="My orders" onPress={press} roundness={ListItemRoundness.TOP} testID="list-item" />
      <Divider />
      <ListItem
        title="Delivery country"
        description="Prices, stock and delivery times are those of the country that you choose here."
        accessoryLeft={<Svg name="car" color="primary.base" />}
        onPress={press}
      />
      <Divider />
      <ListItem accessoryRight={<Text>2</Text>} roundness={ListItemRoundness.BOTTOM}>
        <Text color="status.error">Only children, nothing to press</Text>
      </ListItem>
    </Box>
    <ListItem
      title="Members’ club"
      description="68 € to the next level"
      variant={ListItemVariantsType.VIP}
      roundness={ListItemRoundness.ALL}
      onPress={press}
      testID="list-item-vip"
    />
    <ListItem.Skeleton />
    <ListItem.Skeleton type="title-description" accessoryLeft={<Center w="s40" h="s40" />} />
  </Box>
);
