import { useTranslation } from 'core-hooks';
import { Box, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';
import { keyByProject } from 'locales';

import { Heading } from './Heading';

/** The voucher that the order earns. */
export function TrovanaClub({ amount, currency }: { amount: number; currency: string }) {
  const { t } = useTranslation();
  const price = formatCurrency(amount, currency);
  return (
    <Box px="s16" py="s20" gap="s4">
      <Heading>{t('general.rewardVoucher.price', { price })}</Heading>
      <Text fontSize="2xs" lineHeight="s16">
        {t(keyByProject('general.rewardVoucher.info'), { price })}
      </Text>
    </Box>
  );
}
