import { useStackCart, useTranslation } from 'core-hooks';
import { Device } from 'core-theme';
import { Box, InfoPanelError, OpenStore, Screen } from 'core-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Where links end that lead nowhere. Both ways out go home and not to the screen that had the link. */
export function NotFound() {
  const { t } = useTranslation();
  const { goHome } = useStackCart();
  const { top } = useSafeAreaInsets();
  return (
    <Screen title={t('general.notFound')} exit="CloseRight" onExit={goHome}>
      <Box flex={1} justify="center" pb={Device.topNavigationHeight + top}>
        <InfoPanelError type="not-found" buttonText={t('general.back')} buttonVariant="solidGrey" onPress={goHome}>
          <Box mt="s16">
            <OpenStore />
          </Box>
        </InfoPanelError>
      </Box>
    </Screen>
  );
}
