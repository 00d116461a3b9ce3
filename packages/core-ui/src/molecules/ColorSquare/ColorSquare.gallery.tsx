/*
 * Shows swatches for names, a notation and the gradient, then the clear button in two states, and
 * a countdown from 2 days, 3 hours, 34 minutes and 5 seconds. Camouflage is no colour and leaves
 * no swatch.
 */
import { Row } from '../../atoms/Row';
import { ClearInput } from '../ClearInput';
import { ClosingIn } from '../ClosingIn';
import { ColorSquare } from './ColorSquare';

const press = () => undefined;

export default () => (
  <>
    <Row gap="s8">
      {['Black', 'White', 'Navy', 'beige', '#ff8800', 'Multicolour', 'Camouflage'].map((name) => (
        <ColorSquare key={name} colorName={name} />
      ))}
    </Row>
    <Row gap="s8" align="center">
      <ClearInput onReset={press} isLoading={false} isEmpty={false} />
      <ClearInput onReset={press} isLoading isEmpty />
    </Row>
    <ClosingIn date={Date.now() + 185_645_000} />
  </>
);
