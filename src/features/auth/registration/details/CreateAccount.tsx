import { useState } from 'react';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { tellProblem } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { noRecord } from '../../layout/AuthForm';
import { answerTo } from '../../logic/answerTo';
import { useWhileShown } from '../../logic/useWhileShown';
import { sendOTP, setOTPData } from '../../state/actions';
import type { OtpChallenge, PendingRegistration } from '../../types';
import { sendUserDetailsToThirdPartyAnalytics } from '../report';
import { hasChallenge } from '../request';
import { DetailsForm } from './DetailsForm';
import { detailsSchema, noDetails, referralOf, type Details } from './schema';

interface CreateAccountProps {
  formValues: PendingRegistration | null;
  isGoogleSignIn: boolean;
  /** Once a code is on its way to the e-mail address. */
  onSubmit: (details: PendingRegistration) => void;
  /** For a Google account, whose address needs no code. It gives whether the account was created, and has told if it wasn't. */
  onRegister: (details: PendingRegistration) => Promise<boolean>;
}

/** The second step: who registers. */
export function CreateAccount({ formValues, isGoogleSignIn, onSubmit, onRegister }: CreateAccountProps) {
  const whileShown = useWhileShown();
  const [checkMarketingComms, setMarketingComms] = useState(true);
  const detailsOf = (typed: Details) => {
    const values = detailsSchema.cast(typed) as Details;
    return { ...values, referral: referralOf(values), checkMarketingComms };
  };

  const form = useRecordForm<Details, PendingRegistration | null, OtpChallenge | boolean>({
    ...noRecord,
    record: formValues,
    valuesOf: (pending) => ({ ...noDetails, ...pending }),
    schema: detailsSchema,
    send: (typed) => {
      const details = detailsOf(typed);
      if (!isGoogleSignIn) return answerTo<OtpChallenge>((callback) => sendOTP(details, callback));
      sendUserDetailsToThirdPartyAnalytics(details);
      return onRegister(details);
    },
    isDone: (answer) => isGoogleSignIn || hasChallenge(answer),
    handleDone: whileShown((answer, typed) => {
      if (typeof answer === 'boolean') return;
      const details = detailsOf(typed);
      sendUserDetailsToThirdPartyAnalytics(details);
      onSubmit(details);
      dispatch(setOTPData(answer));
    }),
    // Not at the fields: one that is marked as wrong would keep the same details from being sent again.
    handleProblem: (problem) => {
      tellProblem(problem);
      return true;
    },
  });

  return (
    <DetailsForm
      form={form}
      isGoogleSignIn={isGoogleSignIn}
      checkMarketingComms={checkMarketingComms}
      handleCheckboxToggle={() => setMarketingComms(!checkMarketingComms)}
    />
  );
}
