import { useTranslation } from 'core-hooks';
import { Warning } from 'core-ui';

import { findCarrier } from '../findCarrier';
import { useReleaseCountries } from '../useReleaseCountries';

interface Props {
  isoCode: unknown;
  name?: string;
}

/** Says that no release is sent to the chosen country, and which ones there are to choose from. */
export function UnservedCountry({ isoCode, name = String(isoCode) }: Props) {
  const { t } = useTranslation();
  const { data: countries } = useReleaseCountries();
  if (!isoCode || !countries || findCarrier(countries, isoCode)) return null;
  const served = countries.flatMap((country) => country.name || []).join(', ');
  return (
    <Warning
      type="error"
      message={`${name}: ${t('screens.productDetail.soldout')}\n${t('general.deliveryCountry')}: ${served}`}
    />
  );
}
