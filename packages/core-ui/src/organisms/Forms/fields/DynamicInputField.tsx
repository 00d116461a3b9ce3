import { DynamicInput } from '../../DynamicInput';
import { getAutofillHints } from '../autofillHints';
import type { FieldProps } from '../Field';
import { FocusTarget } from './FocusTarget';
import { usePlaceField } from './usePlaceField';

export function DynamicInputField(props: FieldProps) {
  const { field, text, look, pick } = usePlaceField(props);
  return (
    <FocusTarget fieldRef={field.ref}>
      <DynamicInput
        {...look}
        {...getAutofillHints(props.name)}
        country={props.country}
        defaultValue={text}
        onSelectChange={({ title, unitId }) => pick(title, unitId)}
        // Only places from the list count, but an emptied search empties the field.
        onChangeText={(search) => search === '' && pick()}
      />
    </FocusTarget>
  );
}
