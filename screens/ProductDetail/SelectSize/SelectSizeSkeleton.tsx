import { Device } from 'core-theme';
import { Box, Skeleton } from 'core-ui';

const Block = Device.isApple ? Skeleton : Box;

export const SelectSizeSkeleton = () => (
  <Box px="s16" pt="s20" gap="s12">
    <Block w="30%" h={22} />
    <Block wide h={47} />
    <Block wide h={44} />
  </Box>
);
