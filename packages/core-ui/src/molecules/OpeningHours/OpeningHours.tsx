/*
 * Lists opening hours under a heading, one row for each entry, with the day in a column of 30% and
 * the time in the rest.
 */
import { useTranslation } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

interface Entry {
  day?: string | null;
  time?: string | null;
}

export function OpeningHours({ data }: { data?: (Entry | null)[] | null }) {
  const { t } = useTranslation();
  // Returns before the heading is drawn, so a shop without hours leaves no empty section. A null
  // entry inside the list still takes up a row, with both texts empty.
  if (!data || data.length === 0) return null;
  return (
    <Box>
      <Text fontWeight="heavy" mb="s12">
        {t('general.openingHours')}
      </Text>
      <Box gap="s8">
        {data.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: days may share a name and never change places
          <Row key={index}>
            <Text w="30%" m={0}>
              {entry?.day}
            </Text>
            <Text flex={1} m={0}>
              {entry?.time}
            </Text>
          </Row>
        ))}
      </Box>
    </Box>
  );
}
