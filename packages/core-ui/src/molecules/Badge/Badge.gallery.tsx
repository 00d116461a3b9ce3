import { Row } from '../../atoms/Row';
import { Badge } from './Badge';

export default () => (
  <Row gap="s12" align="center">
    {[1, 4, 10, 28, 128].map((count) => (
      <Badge key={count} count={count} />
    ))}
  </Row>
);
