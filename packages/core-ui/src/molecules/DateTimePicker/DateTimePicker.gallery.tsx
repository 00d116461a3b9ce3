/*
 * Shows the date field in three states: one that can be filled, one disabled with a date, and one
 * with an error.
 */
import { useState } from 'react';

import { Box } from '../../atoms/Box';
import { DateTimePicker } from './DateTimePicker';

export default function Dates() {
  const [date, setDate] = useState<Date>();
  // Months count from zero, so the disabled field holds 17 May 1994.
  return (
    <Box gap="s16">
      <DateTimePicker
        label="Birthday"
        placeholder="dd.mm.yyyy"
        date={date}
        onChange={(_, picked) => setDate(picked)}
        testID="date"
      />
      <DateTimePicker label="Birthday" date={new Date(1994, 4, 17)} onChange={() => undefined} isDisabled />
      <DateTimePicker placeholder="dd.mm.yyyy" onChange={() => undefined} error="Please fill this in" />
    </Box>
  );
}
