import { navigate, useAppNavigation, useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { headingCase } from 'core-theme';
import { Box, Button, Text } from 'core-ui';

interface Props {
  productId?: string;
  /** There are sizes that can come back. */
  hasSizes: boolean;
}

export function SelectSizeSoldOut({ productId, hasSizes }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Box px="s16" pt="s20" gap="s16">
      <Text fontWeight="bold" textTransform={headingCase} m={0}>
        {t('screens.productDetail.soldout')}
      </Text>
      {hasSizes && productId ? (
        <Button onPress={() => navigate(navigation, Routes.STOCK_ALERT, { productId })}>
          {t('screens.stockAlert.reminderMe')}
        </Button>
      ) : null}
    </Box>
  );
}
