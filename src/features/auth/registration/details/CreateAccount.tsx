import { useState } from 'react';
import { Formik } from 'formik';
import { handleClientError } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { isRecord } from '@/utils/answer';
import { sendOTP, setOTPData } from '../../state/actions';
import type { OtpChallenge, PendingRegistration } from '../../types';
import { sendUserDetailsToThirdPartyAnalytics } from '../report';
import { useWhileShown } from '../../logic/useWhileShown';
import { DetailsForm } from './DetailsForm';
import { detailsSchema, noDetails, referralOf, type Details } from './schema';

interface CreateAccountProps {
  formValues: PendingRegistration | null;
  isGoogleSignIn: boolean;
  /** Once a code is on its way to the e-mail address. */
  onSubmit: (details: PendingRegistration) => void;
  /** For a Google account, whose address needs no code; `onAnswer` is to be called when the account was created or refused. */
  onRegister: (details: PendingRegistration, onAnswer: () => void) => void;
}

/** The second step: who registers. */
export function CreateAccount({ formValues, isGoogleSignIn, onSubmit, onRegister }: CreateAccountProps) {
  const whileShown = useWhileShown();
  const [checkMarketingComms, setMarketingComms] = useState(true);
  const [isSaving, setSaving] = useState(false);

  const save = async (typed: Details) => {
    const values = detailsSchema.cast(typed) as Details;
    const details = { ...values, referral: referralOf(values), checkMarketingComms };
    setSaving(true);
    if (isGoogleSignIn) {
      sendUserDetailsToThirdPartyAnalytics(values);
      onRegister(details, () => setSaving(false));
      return;
    }
    dispatch(
      sendOTP(
        values,
        whileShown((status, challenge) => {
          setSaving(false);
          if (status !== 'success') return;
          if (!isRecord(challenge) || !challenge['submit-otp']) {
            // Without it no code could ever be checked.
            handleClientError(challenge);
            return;
          }
          sendUserDetailsToThirdPartyAnalytics(values);
          onSubmit(details);
          dispatch(setOTPData(challenge as OtpChallenge));
        }),
      ),
    );
  };

  return (
    <Formik initialValues={{ ...noDetails, ...formValues }} enableReinitialize validationSchema={detailsSchema} onSubmit={save}>
      <DetailsForm
        isGoogleSignIn={isGoogleSignIn}
        isSaving={isSaving}
        checkMarketingComms={checkMarketingComms}
        handleCheckboxToggle={() => setMarketingComms(!checkMarketingComms)}
      />
    </Formik>
  );
}
