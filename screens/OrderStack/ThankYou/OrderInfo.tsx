import { useTranslation } from 'core-hooks';
import { Box, Text, testID } from 'core-ui';

import { Heading } from './Heading';

const ids = testID.order.thankYou;

interface Props {
  orderId: string;
  /** Only the shop can tell where it has written to. */
  email?: string;
}

export function OrderInfo({ orderId, email }: Props) {
  const { t } = useTranslation();
  return (
    <Box px="s16" py="s24" gap="s8">
      <Heading fontSize="2xl" lineHeight="s36" accessibilityRole="header" testID={ids.title}>
        {t('screens.thankYou.title')}
      </Heading>
      <Heading fontSize="md" selectable testID={ids.orderID}>
        {t('screens.thankYou.order', { orderId })}
      </Heading>
      {email ? (
        <Text fontSize="xs" testID={ids.email}>
          {t('screens.thankYou.info', { email })}
        </Text>
      ) : null}
    </Box>
  );
}
