import { useTranslation } from 'core-hooks';
import { Box, Text, testID } from 'core-ui';

import { Heading } from './Heading';

const ids = testID.order.thankYou;

export function OrderInfo({ orderId, email }: { orderId: string; email: string }) {
  const { t } = useTranslation();
  return (
    <Box px="s16" py="s24" gap="s8">
      <Heading fontSize="2xl" lineHeight="s36" accessibilityRole="header" testID={ids.title}>
        {t('screens.thankYou.title')}
      </Heading>
      <Heading fontSize="md" selectable testID={ids.orderID}>
        {t('screens.thankYou.order', { orderId })}
      </Heading>
      <Text fontSize="xs" testID={ids.email}>
        {t('screens.thankYou.info', { email })}
      </Text>
    </Box>
  );
}
