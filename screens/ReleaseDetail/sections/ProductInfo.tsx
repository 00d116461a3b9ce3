import { Box, Center, RaffleBarStatus, RaffleInfo, Skeleton } from 'core-ui';
import type { ComponentProps } from 'react';

interface Props extends ComponentProps<typeof RaffleInfo> {
  id: string;
  closedAt?: string | null;
  status?: string | null;
  isRegistrationOpen: boolean;
  isLoading?: boolean;
}

const Line = () => <Box wide h="s1" bg="primary.base" />;

const ProductInfoSkeleton = () => (
  <Center wide>
    <Skeleton w="65%" h={18} />
    <Skeleton w="74%" h={16} mt="s6" />
    <Skeleton w="20%" h={14} mt="s8" />
  </Center>
);

export function ProductInfo({ id, closedAt, status, isRegistrationOpen, isLoading = false, ...info }: Props) {
  const hasStatusBar = closedAt && status && !isRegistrationOpen;
  return (
    <>
      <Line />
      <Center wide minH={hasStatusBar ? 180 : 134} py="s16">
        {isLoading ? <ProductInfoSkeleton /> : <RaffleInfo {...info} />}
        {hasStatusBar && (
          <Box pt="s16">
            <RaffleBarStatus date={closedAt} status={status} id={id} />
          </Box>
        )}
      </Center>
      <Line />
    </>
  );
}
