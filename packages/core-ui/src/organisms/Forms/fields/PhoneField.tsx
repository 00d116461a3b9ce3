import { useController } from 'react-hook-form';

import { PhoneInput } from '../../../molecules/PhoneInput';
import type { FieldProps } from '../Field';
import { useReturnKey } from '../fieldList';
import { useFieldController } from './useFieldController';

export function PhoneField(props: FieldProps) {
  const { field, text, look } = useFieldController(props);
  // A field of its own: forms that only keep the values of their fields would lose the dial code otherwise.
  const { field: dialCode } = useController({ name: 'dialCode' });
  return (
    <PhoneInput
      {...look}
      {...useReturnKey(props.name)}
      ref={field.ref}
      name={props.name}
      value={text}
      dialCode={dialCode.value ?? ''}
      onValueChange={(number, code) => {
        field.onChange(number);
        dialCode.onChange(code);
      }}
      onBlur={field.onBlur}
    />
  );
}
