import { useTranslation } from 'core-hooks';
import { formatCurrency } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { useCartCardState } from './cartCardState';

export function CartCardPrice() {
  const { t } = useTranslation();
  const { amount, currency, saleAmount, saleCurrency, salePercentage } = useCartCardState();
  if (!amount || !currency) return null;
  const isOnSale = Number(salePercentage) > 0;
  const price = formatCurrency(amount, currency);
  const formerPrice = isOnSale && saleAmount && saleCurrency ? formatCurrency(saleAmount, saleCurrency) : null;
  return (
    <Box
      align="flex-end"
      accessible
      accessibilityLabel={formerPrice ? `${t('general.sale')} ${price}, ${formerPrice}` : price}
    >
      <Text fontSize="xs" fontWeight="heavy" textAlign="right" color={isOnSale ? 'status.error' : 'textPrimary'} m={0}>
        {price}
      </Text>
      {formerPrice && (
        <Text fontSize="2xs" color="textBody" textDecoration="line-through" m={0}>
          {formerPrice}
        </Text>
      )}
    </Box>
  );
}
