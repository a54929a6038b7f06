import { useImperativeHandle, useState, type Ref } from 'react';
import type { DateBounds } from '@/platform/datePicker';
import { getApiDateFormat, readDate } from '@/utils/date';
import { bound } from './bound';
import { ChoiceField, type ChoiceFieldSettings } from './ChoiceField';
import { DatePicker } from './DatePicker';
import type { Focusable, FormControlProps } from './types';

type DateControl = Pick<FormControlProps<Date | string | null, Date>, 'value' | 'handleValueChange' | 'setFieldValue' | 'setFieldTouched'>;

export interface DateTimeInputProps extends ChoiceFieldSettings, DateControl, DateBounds {
  ref?: Ref<Focusable & { blur: () => void }>;
  /** Asks for a time too, and shows it. */
  timeMode?: boolean;
}

/** A field with a date, driven by its caller. It reports a date, whatever it was given. */
export function DateTimeInputComponent({
  ref,
  value,
  timeMode = false,
  minimumDate,
  maximumDate,
  disabled = false,
  handleValueChange,
  setFieldValue,
  setFieldTouched,
  ...settings
}: DateTimeInputProps) {
  const [isOpen, setOpen] = useState(false);
  // A field that can't be changed forgets that it was asked, or its picker would come up once it can.
  if (isOpen && disabled) setOpen(false);
  useImperativeHandle(ref, () => ({ focus: () => setOpen(true), blur: () => setOpen(false) }), []);

  const date = value ? readDate(value) : undefined;
  const known = date?.isValid() ? date.toDate() : undefined;
  const confirm = (picked: Date) => {
    setOpen(false);
    handleValueChange?.(picked);
    setFieldValue?.(picked);
    setFieldTouched?.();
  };
  return (
    <ChoiceField
      {...settings}
      opens="dialog"
      text={known ? getApiDateFormat(known, 0, timeMode) : ''}
      isOpen={isOpen}
      disabled={disabled}
      handlePress={() => setOpen(true)}
    >
      <DatePicker
        isOpen={isOpen && !disabled}
        title={settings.label}
        value={known}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        withTime={timeMode}
        handleConfirm={confirm}
        handleCancel={() => setOpen(false)}
      />
    </ChoiceField>
  );
}

/** The date field bound to the field `name` of its form. */
export const DateTimeInput = bound(DateTimeInputComponent, { isChained: true });
