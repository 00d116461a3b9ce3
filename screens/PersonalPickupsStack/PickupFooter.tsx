import { useSafeGoBack, useTranslation } from 'core-hooks';
import { Box, Button, Footer } from 'core-ui';

export function PickupFooter() {
  const { t } = useTranslation();
  return (
    <Footer>
      <Box p="s16">
        <Button onPress={useSafeGoBack()}>{t('general.close')}</Button>
      </Box>
    </Footer>
  );
}
