import { Col } from '../Col';
import { Text } from '../Text';

export const InfoLabel = ({ title, value }: { title?: string; value?: string | number }) => (
  <Col gap="s4">
    <Text fontSize="xs" fontWeight="heavy">
      {title}
    </Text>
    <Text fontSize="2xs" color="textBody">
      {value}
    </Text>
  </Col>
);
