import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/text/Text';
import { DateEntry, hasDateDialog, openDateDialog, type DateBounds } from '@/platform/datePicker';
import { Colors, Typography } from '@/theme';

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
    // The dialog is the phone's: what the caller passes anew meanwhile can't reach it.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isOpen]);
  return null;
}

function AppDialog({ isOpen, title, handleCancel, ...request }: DatePickerProps) {
  return (
    <DialogCard isVisible={isOpen} label={title} margin={24} hasCloseButton={false} handleDismiss={handleCancel} style={styles.card}>
      {title ? <Text style={Typography.header2}>{title}</Text> : null}
      <Entry {...request} handleCancel={handleCancel} />
    </DialogCard>
  );
}

function Entry({ value, handleConfirm, handleCancel, ...settings }: Omit<DatePickerProps, 'isOpen' | 'title'>) {
  const [start] = useState(() => keepWithin(value ?? new Date(), settings));
  const [entered, setEntered] = useState<Date | null>(start);
  return (
    <>
      <DateEntry {...settings} value={entered ?? start} handleChange={setEntered} />
      <View style={styles.buttons}>
        <PrimaryButton title="Cancel" mode="outlined" containerStyle={styles.button} handlePress={handleCancel} />
        <PrimaryButton
          title="Confirm"
          disabled={!entered}
          disabledStyle={styles.disabled}
          containerStyle={styles.button}
          handlePress={() => entered && handleConfirm(entered)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
  disabled: { backgroundColor: Colors.grey2 },
});
