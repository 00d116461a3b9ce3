import { Box } from '../Box';
import { Radio } from '../Radio';
import { Row } from '../Row';
import { Skeleton } from './Skeleton';

export default () => (
  <Box gap="s8">
    <Skeleton>
      <Box w="50%" h="s26" />
    </Skeleton>
    <Skeleton type="dark" borderRadius="rb8">
      <Box wide h="s60" />
    </Skeleton>
    <Row gap="s12">
      <Skeleton>
        <Box w="s22" h="s22" borderRadius="r50" />
      </Skeleton>
      <Skeleton w="s60" h="s22" />
      <Radio />
      <Radio isChecked />
    </Row>
  </Box>
);
