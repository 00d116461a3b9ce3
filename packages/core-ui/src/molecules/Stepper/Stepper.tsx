/*
 * Lays the gift segments in a row and works out for each its fill, its width and its turn to move.
 * The turns come from comparing the data with the previous data, so a cart that has lost value
 * empties from the end.
 */
import { usePrevious } from 'core-hooks';
import { compositionKey } from 'core-utils';

import { Row } from '../../atoms/Row';
import { Step } from './Step';
import { getPercentage, getShare, getTurns, type StepperEntry } from './steps';

export type { StepperEntry };

/** The way to each of the cart's gifts, one segment after the other. */
export function Stepper({ data }: { data: StepperEntry[] }) {
  const turns = getTurns(data, usePrevious(data) ?? undefined);
  // With thresholds 50 and 100 this is 100, and the shares become 1.5 and 1.
  const max = Math.max(...data.map(({ amountFrom }) => amountFrom));
  return (
    <Row wide>
      {data.map((entry, index) => (
        <Step
          key={compositionKey(entry.icon, index)}
          index={index}
          turn={turns[index] ?? index}
          icon={entry.icon}
          isActive={entry.amountLeft === 0}
          percentage={getPercentage(entry, data[index - 1])}
          share={getShare(entry.amountFrom, max)}
        />
      ))}
    </Row>
  );
}
