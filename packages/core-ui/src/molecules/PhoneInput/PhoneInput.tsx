/*
 * Joins a number field with a sheet for choosing the country. `usePhoneInput` connects the two: it
 * gets the value, the dial code and the change callback, and returns the handlers, the chosen
 * country and the sheet's open state. The text field itself shows only `value`; the dial code
 * appears in the button on its left.
 */
import { TextInput, type TextInputProps } from '../../atoms/TextInput';
import { AccessoryLeft } from './AccessoryLeft';
import { accessoryLeftPadding } from './accessoryLeftPadding';
import { PhoneInputBottomSheet } from './PhoneInputBottomSheet';
import { usePhoneInput } from './usePhoneInput';

export interface PhoneInputProps extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  /** The number without its dial code. */
  value: string;
  dialCode: string;
  /** Reports every change of either. */
  onValueChange: (value: string, dialCode: string) => void;
}

/** A phone number in two pieces: the dial code, picked by country, and the rest, typed. */
export function PhoneInput({ value, dialCode, onValueChange, ...props }: PhoneInputProps) {
  const phone = usePhoneInput({ value, dialCode, onValueChange });
  // Its prefix length also picks the field's left padding, so that typing starts behind the
  // button: "+353" has four characters and gives 121. With no country the length counts as 2,
  // which gives 103.
  const { selectedItemValue: country } = phone;
  return (
    <>
      <TextInput
        {...props}
        value={value}
        onChangeText={phone.onChangeText}
        keyboardType="number-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        autoCorrect={false}
        accessoryLeft={<AccessoryLeft onPress={phone.handleOpenBottomSheet} selectedItem={country} />}
        accessoryLeftPadding={accessoryLeftPadding[country?.prefix?.length ?? 2]}
      />
      <PhoneInputBottomSheet
        data={phone.data}
        query={phone.query}
        isOpen={phone.isOpen}
        onClose={phone.handleOnClose}
        selectedItem={country?.countryIsoCode}
        onSelectItem={phone.handleOnSelectItem}
      />
    </>
  );
}
