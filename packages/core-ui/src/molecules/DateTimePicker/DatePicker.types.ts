/*
 * What the phone's picker and the browser's both accept, so DateTimePicker can render either.
 */
import type { DateTimePickerChangeEvent } from '@react-native-community/datetimepicker';

export type DateChangeEvent = DateTimePickerChangeEvent;

export interface DatePickerProps {
  date?: Date;
  onChange: (event: DateChangeEvent, date: Date) => void;
  onDismiss: () => void;
}
