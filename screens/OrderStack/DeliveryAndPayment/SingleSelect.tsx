import type { CountryDataFragment } from 'core-api';
import { navigate, useAppNavigation, useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { spacing } from 'core-theme';
import { Box, CardOption, Divider, Flags } from 'core-ui';

import { OptionsTitle } from './OptionsTitle';

/** The country that the order goes to, where the shop delivers to several. */
export function SingleSelect({ country }: { country?: CountryDataFragment | null }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const choose = () => navigate(navigation, Routes.CART_COUNTRY_SELECT, { shouldResetNavigation: false });
  return (
    <Box bg="surface.light">
      <OptionsTitle title={t('general.country')} edit={country ? choose : undefined} />
      <CardOption
        name={country?.name ?? t('screens.onboarding.selectCountry')}
        isSelected={Boolean(country)}
        customIcon={country?.isoCode && <Flags id={country.isoCode} width={spacing.s30} height={spacing.s20} />}
        onPress={choose}
      />
      <Divider />
    </Box>
  );
}
