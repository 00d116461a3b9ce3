import { useRegistrationStore } from 'core-stores';
import { Device } from 'core-theme';

import { Svg } from '../../../atoms/Svg';
import { Select } from '../../../molecules/Select';
import type { FieldProps } from '../Field';
import { FocusTarget } from './FocusTarget';
import { useFieldController } from './useFieldController';

export function SelectField(props: FieldProps) {
  const { name, data = [], releaseId, isDisabled } = props;
  const { field, text, look } = useFieldController(props);
  return (
    <FocusTarget fieldRef={field.ref}>
      <Select
        {...look}
        data={data}
        defaultValue={text}
        isDisabled={isDisabled}
        snapPoints={[Device.heightPercentage(90)]}
        accessoryRight={<Svg name="arrow-down" />}
        onSelectChange={(id) => {
          const choice = id ?? null;
          field.onChange(choice);
          if (name === 'countryIsoCode' && releaseId)
            useRegistrationStore.getState().setCountryIsoCode(releaseId, choice);
        }}
      />
    </FocusTarget>
  );
}
