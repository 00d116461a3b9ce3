import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

export const Badge = ({ count }: { count: number | string }) => (
  <Box bg="status.error" p="s1" aspectRatio={1} borderRadius={50} align="center" justify="center">
    <Row>
      <Text
        fontSize="3xs"
        fontWeight="medium"
        color="singletons.white"
        fontFamily="orvek"
        textAlign="center"
        mt="s0"
        mb="s0"
      >
        {count}
      </Text>
    </Row>
  </Box>
);
