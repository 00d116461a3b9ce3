/*
 * Shows the time left until a date as days, hours, minutes and seconds, with colons between them.
 * The countdown's numbers are matched to the units by their place, so the two must keep the same
 * order.
 */
import { useCountdown } from 'core-hooks';
import { formatNumberToTwoDigits } from 'core-utils';

import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

const UNITS = ['d', 'h', 'm', 's'];

export function Clock({ date }: { date: string }) {
  const { clock } = useCountdown(date);
  const parts = UNITS.flatMap((unit, place) => {
    // A place that the countdown doesn't fill counts as 0.
    const part = `${formatNumberToTwoDigits(clock[place] ?? 0)}${unit}`;
    // The colon is a text of its own, so four units make seven texts.
    return place > 0 ? [':', part] : [part];
  });
  return (
    <Row gap="s2">
      {parts.map((part, place) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: each has its place
          key={place}
          fontSize="xs"
          fontWeight="bold"
          color="singletons.white"
          m={0}
          style={{ fontVariant: ['tabular-nums'] }}
        >
          {part}
        </Text>
      ))}
    </Row>
  );
}
