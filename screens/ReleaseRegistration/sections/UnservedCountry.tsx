import { useTranslation } from 'core-hooks';
import { Warning } from 'core-ui';

import { findCarrier } from '../findCarrier';
import { useReleaseCountries } from '../useReleaseCountries';

/** Asks for another country where no release is sent to the chosen one. */
export function UnservedCountry({ isoCode }: { isoCode: unknown }) {
  const { t } = useTranslation();
  const { data: countries } = useReleaseCountries();
  if (!isoCode || !countries || findCarrier(countries, isoCode)) return null;
  const served = countries.flatMap((country) => country.name || []).join(', ');
  return <Warning type="error" message={`${t('screens.onboarding.chooseCountry')}: ${served}`} />;
}
