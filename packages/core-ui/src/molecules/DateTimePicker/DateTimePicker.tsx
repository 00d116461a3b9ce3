/*
 * Joins a pressable field that shows a date to a picker that exists only while the field is open.
 * The date itself belongs to the caller: a pick goes out through onChange and is seen here once it
 * comes back as a prop. Only the open state is kept here.
 */
import { useBoolean, useTranslation } from 'core-hooks';
import { Device } from 'core-theme';
import { dayjs, formatForeignerDate } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { PressableField } from '../PressableField';
import { DatePicker } from './DatePicker';
import type { DateChangeEvent } from './DatePicker.types';

export interface DateTimePickerProps {
  date?: Date;
  onChange: (event: DateChangeEvent, date: Date) => void;
  label?: string;
  /**
   * Shown in capitals: "dd.mm.yyyy" becomes "DD.MM.YYYY".
   */
  placeholder?: string;
  error?: string;
  isDisabled?: boolean;
  testID?: string;
}

/** A date up to today, shown as the current language writes it. */
export function DateTimePicker({ date, onChange, placeholder = '', ...field }: DateTimePickerProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useBoolean();
  // Shared by the ways out: a pick on Android, the picker's own dismissal, and the button below
  // Apple's spinner.
  const close = () => setIsOpen(false);

  return (
    <Box wide>
      <PressableField
        {...field}
        value={date ? dayjs(date).format(formatForeignerDate(t('dateTime.format.date'))) : ''}
        placeholder={placeholder.toUpperCase()}
        isFocused={isOpen}
        onPress={() => setIsOpen()}
      />
      {isOpen && (
        <DatePicker
          date={date}
          onChange={(event, picked) => {
            // Runs at each report of the picker, so on Apple's phones a caller may get many dates
            // before the shopper is done.
            onChange(event, picked);
            // Apple's spinner reports every turn of its wheels, so it stays until the shopper is done.
            if (Device.isAndroid) close();
          }}
          onDismiss={close}
        />
      )}
      {isOpen && Device.isApple && (
        <Button size="md" variant="solidGrey" onPress={close}>
          {t('general.ok')}
        </Button>
      )}
    </Box>
  );
}
