import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';

export interface DateBounds {
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateEntryProps extends DateBounds {
  value: Date;
  withTime: boolean;
  /** Null while what was entered is not a date. */
  handleChange: (date: Date | null) => void;
}

interface DateDialog extends DateBounds {
  value: Date;
  withTime: boolean;
  handleConfirm: (date: Date) => void;
  handleCancel: () => void;
}

/** Whether the phone asks for a date in a dialog of its own. Elsewhere the app puts a `DateEntry` into one of its dialogs. */
export const hasDateDialog = () => Platform.OS === 'android';

/** Android asks for the day and the time one after the other. The function that it gives takes the dialog away. */
export function openDateDialog({ value, withTime, handleConfirm, handleCancel, ...bounds }: DateDialog) {
  const askForTime = (day: Date) =>
    DateTimePickerAndroid.open({
      mode: 'time',
      is24Hour: true,
      value: day,
      onValueChange: (_, date) => handleConfirm(date),
      onDismiss: handleCancel,
    });
  DateTimePickerAndroid.open({
    mode: 'date',
    ...bounds,
    value,
    onValueChange: (_, date) => (withTime ? askForTime : handleConfirm)(date),
    onDismiss: handleCancel,
  });
  return () => {
    for (const mode of ['date', 'time'] as const) void DateTimePickerAndroid.dismiss(mode);
  };
}

/** A calendar to choose from. */
export const DateEntry = ({ value, withTime, handleChange, ...bounds }: DateEntryProps) => (
  <DateTimePicker display="inline" mode={withTime ? 'datetime' : 'date'} value={value} {...bounds} onValueChange={(_, date) => handleChange(date)} />
);
