import dayjs from 'dayjs';
import { DateTimeInput } from '@/components/forms/DateTimeInput';

/** From when until when the offer counts. It ends no earlier than now, or than `earliestEnd`. */
export function ValidityFields({ earliestEnd }: { earliestEnd?: Date }) {
  // To the minute, or each key press in the form would redraw the fields.
  const now = dayjs().startOf('minute').toDate();
  return (
    <>
      <DateTimeInput name="valid_from" label="Valid From" timeMode minimumDate={now} />
      <DateTimeInput name="valid_till" label="Valid To" timeMode minimumDate={earliestEnd ?? now} />
    </>
  );
}
