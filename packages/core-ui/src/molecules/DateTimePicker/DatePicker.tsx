import Picker from '@react-native-community/datetimepicker';
import { useState } from 'react';

import type { DatePickerProps } from './DatePicker.types';

/** Without it Android turns every earlier date into the first day of 1970. */
const EARLIEST = new Date(1900, 0, 1);

/** The phone's own picker, for dates up to today. */
export function DatePicker({ date, onChange, onDismiss }: DatePickerProps) {
  // Android opens its dialog anew whenever the value changes, which a running clock would do at each drawing.
  const [now] = useState(() => new Date());
  return (
    <Picker
      value={date ?? now}
      minimumDate={EARLIEST}
      maximumDate={now}
      display="spinner"
      is24Hour
      themeVariant="light"
      onValueChange={onChange}
      onDismiss={onDismiss}
      onNeutralButtonPress={onDismiss}
    />
  );
}
