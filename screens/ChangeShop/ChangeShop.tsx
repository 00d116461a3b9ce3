import { resetCache } from 'core-api';
import { useAppNavigation, useParams, useSafeGoBack, useTranslation } from 'core-hooks';
import { Box, Divider, Screen, SelectCountry } from 'core-ui';
import { Logger } from 'core-utils';

export function ChangeShop() {
  const { t } = useTranslation();
  const { location } = useParams('ChangeShop');
  const navigation = useAppNavigation();
  const goBack = useSafeGoBack();

  const leaveOldShop = async () => {
    // Someone who has closed the list by hand meanwhile must not lose the screen below it, too.
    if (navigation.isFocused()) await goBack();
    // Only now: the list on this screen would turn into placeholders while it closes.
    resetCache().catch(Logger.sentry.captureException);
  };

  return (
    <Screen title={t('screens.onboarding.selectCountry')} modal exit="CloseRight">
      <Box flex={1}>
        <SelectCountry location={location} onChange={leaveOldShop} />
      </Box>
      <Divider />
    </Screen>
  );
}
