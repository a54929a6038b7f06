import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { QuestionDialog, useQuestion } from '@/components/overlays/QuestionDialog';
import { goBack } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { ContactFields } from '../../components/ContactFields';
import { LocationField } from '../../components/LocationField';
import { PersonActions } from '../../components/PersonActions';
import { queuedSchema } from '../../logic/schemas';
import { deleteStaffBeforeInvite, editStaffBeforeInvite } from '../../state/actions';
import type { PendingStaffInvite } from '../../types';

const removal = {
  title: 'Are you sure you want to remove this staff?',
  body: 'This staff will no longer be invited to your Zavlo store.',
  button: 'Remove Staff',
};

/** Changes somebody before the invitation is sent, or takes them out of it. */
export function QueuedPersonForm({ person }: { person: PendingStaffInvite }) {
  const queue = useAppSelector(({ staffaccount }) => staffaccount.staffList);
  const question = useQuestion();
  const form = useRecordForm({
    valuesOf: () => ({ full_name: person.full_name, email: person.email, phone_number: person.phone_number, locations: person.locations ?? [] }),
    schema: queuedSchema,
    isReady: ({ email }) => {
      const isTaken = email.trim() !== person.email && queue.some((other) => other.email === email.trim());
      if (isTaken) form.setErrors({ email: 'email has been added' });
      return !isTaken;
    },
    send: async (values) => {
      const newDetails = { ...values, email: values.email.trim(), role_label: person.role_label };
      dispatch(editStaffBeforeInvite({ oldDetails: person, newDetails }));
    },
  });
  const handleRemoveStaff = () => {
    form.letGo();
    dispatch(deleteStaffBeforeInvite(person.email));
    goBack();
  };
  return (
    <>
      <FormScreen title="Edit Profile" form={form} hasHeaderSave={false} footer={<PersonActions form={form} remove={() => question.ask(removal)} />}>
        <FormInput name="full_name" label="Full Name" inputType="textName" />
        <ContactFields names={['email', 'phone_number']} />
        <LocationField value={form.values.locations} handleChange={(ids) => void form.setFieldValue('locations', ids)} disabled={form.isLocked} />
      </FormScreen>
      <QuestionDialog question={question} confirm={handleRemoveStaff} />
    </>
  );
}
