import { useWatch } from 'react-hook-form';

import { DynamicSelect } from '../../DynamicSelect';
import type { FieldProps } from '../Field';
import { getDependsOnValue, getSnapPoints } from '../keys';
import { FocusTarget } from './FocusTarget';
import { usePlaceField } from './usePlaceField';

export function DynamicSelectField(props: FieldProps) {
  const { name, country, dependsOn } = props;
  const { field, text, look, unitId, setUnitId, pick } = usePlaceField(props);
  const within = useWatch({ compute: (values) => getDependsOnValue(values, dependsOn) });
  return (
    <FocusTarget fieldRef={field.ref}>
      <DynamicSelect
        {...look}
        country={country}
        isDependsOn={Boolean(dependsOn)}
        unitId={within}
        defaultValue={text}
        defaultUnitId={unitId}
        onFindUnitId={setUnitId}
        onSelectChange={pick}
        snapPoints={getSnapPoints(name)}
      />
    </FocusTarget>
  );
}
