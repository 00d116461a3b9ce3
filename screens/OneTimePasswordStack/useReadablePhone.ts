import { gqlClient, usePhoneCountryCodesQuery } from 'core-api';

/** "+420601234567" as "+420 601 234 567". */
export function useReadablePhone(phone = '') {
  const codes = usePhoneCountryCodesQuery(gqlClient).data?.phoneCountryCodes;
  const dialCode = codes?.find((country) => country?.prefix && phone.startsWith(country.prefix))?.prefix ?? '';
  const groups =
    phone
      .slice(dialCode.length)
      .replace(/\s/g, '')
      .match(/.{1,3}/g) ?? [];
  return [dialCode, ...groups].filter(Boolean).join(' ');
}
