import { Box } from '../../atoms/Box';
import { Col } from '../../atoms/Col';
import { Skeleton } from '../../atoms/Skeleton';

export const LinkSkeleton = () => (
  <Skeleton>
    <Box wide h="s50" />
  </Skeleton>
);

export const LinkSkeletons = ({ length = 9 }: { length?: number }) => (
  <Col gap="s1">
    {Array.from({ length }, (_, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: placeholders have nothing but their place
      <LinkSkeleton key={row} />
    ))}
  </Col>
);
