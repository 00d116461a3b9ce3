import { useController, useFormContext } from 'react-hook-form';

import type { FieldProps } from '../Field';
import { createUnitIdKey } from '../keys';
import { useFieldController } from './useFieldController';

/** A field that keeps a place's name as its value and the server's id of that place beside it. */
export function usePlaceField(props: FieldProps) {
  const { name, dependents } = props;
  const controller = useFieldController(props);
  const { field } = controller;
  const { field: unit } = useController({ name: createUnitIdKey(name) });
  const { setValue } = useFormContext();

  return {
    ...controller,
    unitId: unit.value ?? undefined,
    setUnitId: unit.onChange,
    /** Without arguments the field is emptied. Null, since the form library takes "undefined" for "the default value". */
    pick: (place: string | null = null, unitId: string | null = null) => {
      const isSame = unit.value ? unit.value === unitId : field.value === place;
      field.onChange(place);
      unit.onChange(unitId);
      if (isSame) return;
      for (const dependent of dependents) {
        setValue(dependent, null);
        setValue(createUnitIdKey(dependent), null);
      }
    },
  };
}
