import { useCountdown, useTranslation } from 'core-hooks';
import { formatNumberToTwoDigits } from 'core-utils';
import { Fragment, useState } from 'react';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

const UNITS = ['dateTime.days', 'dateTime.hours', 'dateTime.minutes', 'dateTime.seconds'] as const;

/** Units up to this width are equally wide. With the longest names of all, the four would fill half the screen. */
const WIDEST_EVEN = 26;

/** The time left until a release closes. */
export function ClosingIn({ date }: { date: Date | number | string }) {
  const { t } = useTranslation();
  const { clock } = useCountdown(date);
  // The longest name makes room for all units, or the colons would stand at random.
  const [unitWidth, setUnitWidth] = useState(0);
  return (
    <Box align="center" gap="s4">
      <Text fontSize="xs">{t('screens.raffleDetail.closingIn')}</Text>
      <Row gap="s2">
        {UNITS.map((unit, index) => (
          <Fragment key={unit}>
            {index > 0 && <Text fontSize="sm">:</Text>}
            <Box
              align="center"
              gap="s2"
              minW={Math.min(unitWidth, WIDEST_EVEN)}
              onLayout={({ nativeEvent: { layout } }) => setUnitWidth((widest) => Math.max(widest, layout.width))}
            >
              <Text fontSize="sm" style={{ fontVariant: ['tabular-nums'] }}>
                {formatNumberToTwoDigits(clock[index] ?? 0)}
              </Text>
              <Text fontSize={8} textTransform="uppercase">
                {t(unit)}
              </Text>
            </Box>
          </Fragment>
        ))}
      </Row>
    </Box>
  );
}
