import { useFormContext, useWatch } from 'react-hook-form';

import { normalize } from '../../../molecules/SelectDropdown/normalize';
import { DynamicInputGoogle } from '../../DynamicInputGoogle';
import { getAutofillHints } from '../autofillHints';
import type { FieldProps } from '../Field';
import { useFieldList } from '../fieldList';
import { autocompleteKey, createCountryKey, createUnitIdKey } from '../keys';
import { FocusTarget } from './FocusTarget';
import { useFieldController } from './useFieldController';

/** An address line. A picked address fills in the city and the postal code beside it. */
export function AutocompleteField(props: FieldProps) {
  const { name } = props;
  const { field, text, look } = useFieldController(props);
  const fields = useFieldList();
  const { getValues, setValue, clearErrors } = useFormContext();
  const country = useWatch({ name: createCountryKey(name) });

  const fill = (part: 'city' | 'postcode', value?: string) => {
    if (!value || !name.includes('location')) return;
    const key = autocompleteKey(name, part);
    // A city that is chosen from the server's list stays the shopper's choice: the list may not know this name.
    if (fields.some((field) => field.name === key && field.type === 'dynamic-select')) return;
    const unitIdKey = createUnitIdKey(key);
    // The id of the place picked before is not this one's.
    if (getValues(unitIdKey) && getValues(key) !== value) setValue(unitIdKey, null);
    setValue(key, value);
    clearErrors(key);
  };

  return (
    <FocusTarget fieldRef={field.ref}>
      <DynamicInputGoogle
        {...look}
        {...getAutofillHints(name)}
        type="google"
        name={name}
        value={text}
        country={country || props.country}
        onChangeText={field.onChange}
        onSelectChange={({ title, city, postalCode }) => {
          fill('city', city);
          fill('postcode', postalCode);
          field.onChange(normalize(title));
        }}
      />
    </FocusTarget>
  );
}
