import { Row } from '../Row';
import { Flags } from './Flags';
import { flagSvgs } from './flagSvgs';

export default () => (
  <Row wrap="wrap" gap="s6">
    {flagSvgs.map(({ code }) => (
      <Flags key={code} id={code} size={2} />
    ))}
  </Row>
);
