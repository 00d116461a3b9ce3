import { gqlClient, type PhoneCountryCodeDataFragment, usePhoneCountryCodesQuery } from 'core-api';
import { useBoolean } from 'core-hooks';
import { getDeviceRegion } from 'core-utils';

import { withoutDialCode } from './phoneNumber';

export interface PhoneCountry extends PhoneCountryCodeDataFragment {
  /** The title, under the name by which the indexed list sorts and searches. */
  name: string;
}

interface Options {
  value: string;
  dialCode: string;
  onValueChange: (value: string, dialCode: string) => void;
  /** Picking the current country again takes the dial code away. */
  enableDeselect?: boolean;
}

export function usePhoneInput({ value, dialCode, onValueChange, enableDeselect = false }: Options) {
  // The app's start loads the list, which then stays for as long as the app runs.
  const query = usePhoneCountryCodesQuery(gqlClient, undefined, {
    gcTime: Infinity,
    staleTime: Infinity,
  });
  const [isOpen, setIsOpen] = useBoolean();

  const data: PhoneCountry[] = (query.data?.phoneCountryCodes ?? []).flatMap((country) =>
    country ? [{ ...country, name: country.title ?? '' }] : [],
  );
  // Some countries share a dial code. The phone's own one comes first.
  const sharing = data.filter(({ prefix }) => prefix === dialCode);
  const own = sharing.find(({ countryIsoCode }) => countryIsoCode === getDeviceRegion());
  const selectedItemValue = dialCode ? (own ?? sharing[0]) : data[0];

  return {
    data,
    query,
    isOpen,
    selectedItemValue,
    handleOpenBottomSheet: () => {
      if (query.error) void query.refetch();
      setIsOpen(true);
    },
    handleOnClose: () => setIsOpen(false),
    handleOnSelectItem: (countryIsoCode: string) => {
      setIsOpen(false);
      if (countryIsoCode !== selectedItemValue?.countryIsoCode) {
        const country = data.find((item) => item.countryIsoCode === countryIsoCode);
        onValueChange(value, country?.prefix ?? '');
      } else if (enableDeselect) onValueChange(value, '');
    },
    /** Typing leaves the dial code alone. Without one, the code that the field shows becomes the number's. */
    onChangeText: (text: string) => {
      const code = dialCode || (selectedItemValue?.prefix ?? '');
      onValueChange(withoutDialCode(text, code), code);
    },
  };
}
