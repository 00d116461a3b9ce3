import { Box, Divider, Skeleton as Placeholder } from 'core-ui';

/** Stands where the thanks, the delivery and the club's voucher will be. */
export const Skeleton = () => (
  <Box>
    <Box px="s16" py="s24" gap="s8">
      <Placeholder w="80%" h={36} />
      <Box w="70%">
        <Placeholder w={30} h={52} />
      </Box>
      <Placeholder w={30} h={54} />
    </Box>
    <Divider />
    <Box px="s16" py="s20" gap="s8">
      <Placeholder w="80%" h={24} />
      <Placeholder w="70%" h={34} />
    </Box>
    <Divider />
    <Box px="s16" py="s20" gap="s8">
      <Placeholder w="80%" h={24} />
      <Placeholder w="70%" h={32} />
    </Box>
  </Box>
);
