import { useOpenStore, useTranslation } from 'core-hooks';
import { Device } from 'core-theme';

import { Button } from '../Button';

export function OpenStore() {
  const { t } = useTranslation();
  const openStore = useOpenStore();
  return (
    <Button onPress={openStore}>
      {t('general.openStore', { store: Device.isApple ? 'App Store' : 'Google Play' })}
    </Button>
  );
}
