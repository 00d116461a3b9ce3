import { getColor, radii, typography, useTheme } from 'core-theme';
import { dayjs } from 'core-utils';

import type { DatePickerProps } from './DatePicker.types';

const FORMAT = 'YYYY-MM-DD';
const EARLIEST = '1900-01-01';

/** The browser's own date field lies over ours for as long as it is in use. */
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
        // A year is typed digit by digit: "1" of "1994" is the year 0001 for now, which date libraries take for 1901.
        if (target.value < EARLIEST) return;
        const picked = dayjs(target.value);
        if (picked.isAfter(dayjs())) return;
        onChange({ nativeEvent: { timestamp: picked.valueOf(), utcOffset: picked.utcOffset() } }, picked.toDate());
      }}
      onKeyDown={({ key }) => (key === 'Escape' || key === 'Enter') && onDismiss()}
      onBlur={onDismiss}
      style={{
        position: 'absolute',
        inset: 0,
        boxSizing: 'border-box',
        width: '100%',
        padding: '0 16px',
        border: `1px solid ${getColor(theme, 'primary.base')}`,
        borderRadius: radii.r8,
        outline: 'none',
        background: getColor(theme, 'background'),
        color: getColor(theme, 'textPrimary'),
        fontFamily: typography.fontWeights.neue.regular,
        fontSize: 16,
      }}
    />
  );
}
