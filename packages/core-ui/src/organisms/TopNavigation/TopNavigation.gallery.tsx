import { Box } from '../../atoms/Box';
import { Sharing } from '../Sharing';
import { TopNavigation } from './TopNavigation';

const press = () => undefined;

export default () => (
  <Box gap="s12" mx={-16}>
    <TopNavigation title="Checkout" divider accessoryLeft={<TopNavigation.BackArrow onPress={press} />} />
    <TopNavigation
      title="Halden Trail Runner Mid in a colour with a long name"
      subtitle="12 products"
      restrictTitleWidth
      divider
      accessoryLeft={<TopNavigation.BackArrow onPress={press} />}
      accessoryRight={<Sharing title="Halden Trail Runner" url="https://example.com" />}
    />
    <TopNavigation
      title="Αποθηκευμένες διευθύνσεις"
      restrictTitleWidth
      divider
      accessoryLeft={<TopNavigation.BackArrow onPress={press} />}
      accessoryRight={<TopNavigation.TextAction onPress={press}>Επεξεργασία</TopNavigation.TextAction>}
    />
    <TopNavigation
      title="Wishlist"
      textAlign="left"
      titleFontSize="lg"
      accessoryRight={<TopNavigation.Plus onPress={press} />}
    />
    <TopNavigation
      title="Sizes"
      accessoryLeft={<TopNavigation.Close onPress={press} />}
      accessoryRight={<TopNavigation.TextAction onPress={press}>Skip</TopNavigation.TextAction>}
    />
    <TopNavigation
      surface={<TopNavigation.Surface bg="primary.base" />}
      accessoryLeft={<TopNavigation.BackArrow color="singletons.white" onPress={press} />}
      accessoryRight={<TopNavigation.Close surface="singletons.white" onPress={press} />}
    />
  </Box>
);
