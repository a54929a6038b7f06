import dayjs from 'dayjs';
import { Colors, Typography } from '@/theme';
import type { DateEntryProps } from './datePicker';

export const hasDateDialog = () => false;
export const openDateDialog = () => () => {};

/** The browser's own field for a date. */
export function DateEntry({ value, withTime, minimumDate, maximumDate, handleChange }: DateEntryProps) {
  const format = withTime ? 'YYYY-MM-DDTHH:mm' : 'YYYY-MM-DD';
  const write = (date: Date | undefined) => (date ? dayjs(date).format(format) : undefined);
  return (
    <input
      type={withTime ? 'datetime-local' : 'date'}
      aria-label="Date"
      defaultValue={write(value)}
      min={write(minimumDate)}
      max={write(maximumDate)}
      onChange={({ target }) => {
        const entered = dayjs(target.value);
        // A day alone keeps the time of day, as it does on a phone.
        const date = withTime ? entered : entered.hour(value.getHours()).minute(value.getMinutes());
        handleChange(entered.isValid() && target.validity.valid ? date.toDate() : null);
      }}
      style={style}
    />
  );
}

const style = {
  ...Typography.bodyBig,
  lineHeight: `${Typography.bodyBig.lineHeight}px`,
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  padding: '0 14px',
  border: `1px solid ${Colors.grey}`,
  borderRadius: 4,
  backgroundColor: Colors.white,
} as const;
