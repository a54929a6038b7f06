import { useState } from 'react';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CenterModal } from '@/components/overlays/CenterModal';
import { showAlert, ShowFlashMessage } from '@/services/feedback';
import { withReason } from '@/services/rest';
import { changePassword } from '../api/requests';
import { passwordSchema } from '../logic/profileForm';

const subject = { key: 'password', name: 'Password' };
const noPasswords = { temp_password: '', password: '', password_confirmation: '' };

/** A new password for the user's own account. */
export default function ChangePassword() {
  const [isAsking, setAsking] = useState(false);
  const dismiss = () => setAsking(false);
  const form = useRecordForm({
    subject,
    // After a lost answer the old password may be refused: the new one is set already.
    isOnce: true,
    valuesOf: () => noPasswords,
    schema: passwordSchema,
    send: ({ temp_password, ...passwords }: typeof noPasswords) => changePassword({ old_password: temp_password, ...passwords }),
    handleDone: () => {
      dismiss();
      ShowFlashMessage({ message: 'Your password has been changed successfully', type: 'success', icon: 'success' });
    },
    handleFailed: dismiss,
    handleProblem: (problem) => {
      const { kind, status } = problem;
      // A wrong password is refused in the body of an answer that came through.
      if ((kind !== 'refused' && kind !== 'undone') || status !== undefined) return false;
      showAlert({ title: 'Action Failed', desc: withReason('Updating password failed. Please try again', problem) });
      return true;
    },
    failed: 'Error occurred',
  });
  return (
    <>
      <FormScreen
        title="Change Password"
        form={form}
        hasHeaderSave={false}
        footer={
          <PrimaryButton title="Continue" handlePress={() => setAsking(true)} loading={form.isLocked} disabled={!passwordSchema.isValidSync(form.values)} />
        }
      >
        <FormInput name="temp_password" label="Password" inputType="password" />
        <FormInput name="password" label="New Password" inputType="password" />
        <FormInput name="password_confirmation" label="Confirm Password" inputType="password" />
      </FormScreen>
      <CenterModal
        isModalVisible={isAsking}
        handleModalDismiss={dismiss}
        dismissable={false}
        modalTitle="Change your password"
        modalBody="Your are about to change your password.Are you sure you want to continue?"
        modalButtonTitle="Change password"
        modalButtonLoading={form.isLocked}
        handleModalButtonPress={form.submit}
        hasSecondaryText
        secondaryText="Cancel"
        handleSecondaryTextPress={dismiss}
      />
    </>
  );
}
