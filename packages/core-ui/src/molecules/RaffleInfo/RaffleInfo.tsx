/*
 * Lays out a centred title and subtitle above an amount of money. All three texts are rendered
 * whether or not their values are set, and a null value or currency is handed to formatCurrency as
 * it is.
 */
import { formatCurrency } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

interface Props {
  title?: string | null;
  subtitle?: string | null;
  value?: number | null;
  currency?: string | null;
}

export const RaffleInfo = ({ title, subtitle, value, currency }: Props) => (
  <Box wide align="center">
    <Box px="s16" gap="s6">
      <Text fontSize="md" fontWeight="bold" textAlign="center" m={0}>
        {title}
      </Text>
      <Text fontSize="sm" color="textBody" textAlign="center" m={0}>
        {subtitle}
      </Text>
    </Box>
    <Text fontSize="xs" fontWeight="bold" m={0} mt="s12">
      {formatCurrency(value, currency)}
    </Text>
  </Box>
);
