import { getColor, radii, typography, useTheme } from 'core-theme';
import { dayjs } from 'core-utils';

import type { DatePickerProps } from './DatePicker.types';

const FORMAT = 'YYYY-MM-DD';
const EARLIEST_YEAR = 1900;

/** The browser's own date field. */
export function DatePicker({ date, onChange, onDismiss }: DatePickerProps) {
  const theme = useTheme();
  return (
    <input
      type="date"
      // biome-ignore lint/a11y/noAutofocus: it appears because the shopper has asked for it
      autoFocus
      // Starting at today, the first digit typed would already make a date.
      defaultValue={date && dayjs(date).format(FORMAT)}
      max={dayjs().format(FORMAT)}
      onChange={({ target }) => {
        const picked = dayjs(target.value);
        // A year is typed digit by digit: "1" of "1994" is the year 1 for now.
        if (!picked.isValid() || picked.year() < EARLIEST_YEAR || picked.isAfter(dayjs())) return;
        onChange({ nativeEvent: { timestamp: picked.valueOf(), utcOffset: picked.utcOffset() } }, picked.toDate());
      }}
      onKeyDown={({ key }) => key === 'Escape' && onDismiss()}
      style={{
        boxSizing: 'border-box',
        width: '100%',
        height: 48,
        marginTop: 8,
        padding: '0 16px',
        border: `1px solid ${getColor(theme, 'inputBorder')}`,
        borderRadius: radii.r8,
        background: getColor(theme, 'background'),
        color: getColor(theme, 'textPrimary'),
        fontFamily: typography.fontWeights.neue.regular,
        fontSize: 16,
      }}
    />
  );
}
