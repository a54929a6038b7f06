import { useEffect, useState } from 'react';
import { DialogCard } from '@/components/overlays/DialogCard';
import { DialogForm } from '@/components/overlays/DialogForm';
import { DateEntry, hasDateDialog, openDateDialog, type DateBounds } from '@/platform/datePicker';

interface DatePickerProps extends DateBounds {
  isOpen: boolean;
  title?: string;
  /** What the picker starts at; without one, at the present moment. */
  value?: Date;
  withTime: boolean;
  handleConfirm: (date: Date) => void;
  handleCancel: () => void;
}

/** The phone's own dialog heeds the bounds for the day alone. */
function keepWithin(date: Date, { minimumDate, maximumDate }: DateBounds): Date {
  if (minimumDate && date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
}

/** Asks for a date, or a date and a time, over the whole app. */
export function DatePicker(props: DatePickerProps) {
  const handleConfirm = (date: Date) => props.handleConfirm(keepWithin(date, props));
  const Dialog = hasDateDialog() ? PhoneDialog : AppDialog;
  return <Dialog {...props} handleConfirm={handleConfirm} />;
}

function PhoneDialog({ isOpen, value, ...request }: DatePickerProps) {
  useEffect(() => {
    if (!isOpen) return undefined;
    return openDateDialog({ ...request, value: keepWithin(value ?? new Date(), request) });
    // The dialog is the phone's: what the caller passes while it is open can't reach it.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isOpen]);
  return null;
}

const AppDialog = ({ isOpen, ...entry }: DatePickerProps) => (
  <DialogCard isVisible={isOpen} label={entry.title} margin={24} hasCloseButton={false} handleDismiss={entry.handleCancel}>
    <Entry {...entry} />
  </DialogCard>
);

function Entry({ title, value, handleConfirm, handleCancel, ...settings }: Omit<DatePickerProps, 'isOpen'>) {
  const [start] = useState(() => keepWithin(value ?? new Date(), settings));
  const [entered, setEntered] = useState<Date | null>(start);
  return (
    <DialogForm
      title={title}
      confirmTitle="Confirm"
      isConfirmDisabled={!entered}
      handleConfirm={() => entered && handleConfirm(entered)}
      handleCancel={handleCancel}
    >
      <DateEntry {...settings} value={entered ?? start} handleChange={setEntered} />
    </DialogForm>
  );
}
