import type { OrderStateDataFragment } from 'core-api';
import { useWindowDimensions } from 'react-native';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { getStateStep, STEP_SIZE } from './constants';
import { Step } from './Step';
import { StepInfo } from './StepInfo';
import { StepProgress } from './StepProgress';

const STEPS = [0, 1, 2, 3];
const LAST = 3;

/** How far an order has come. */
export function OrderStepper({ state }: { state: OrderStateDataFragment }) {
  const { width } = useWindowDimensions();
  const step = getStateStep(state.type);
  return (
    <Box wide align="center">
      <Row justify="center">
        {STEPS.map((index) => (
          <Row key={index} w={index === LAST ? STEP_SIZE : width / 4} align="center">
            <Step isActive={index <= step} index={index} />
            {index < LAST && <StepProgress isActive={index < step} index={index} />}
          </Row>
        ))}
      </Row>
      <StepInfo step={step} occurredAt={state.occurredAt} title={state.title} state={state} />
    </Box>
  );
}
