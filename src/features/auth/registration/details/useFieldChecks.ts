import { useEffect, useRef, useState } from 'react';
import type { RecordForm } from '@/components/forms/useRecordForm';
import { handleError } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { formatPhoneNumber } from '@/utils/text';
import { EMAIL_TAKEN } from '../../constants';
import { emailRule } from '../../logic/rules';
import { checkEmailAvailability, prevalidateSignupField } from '../../state/actions';
import { useWhileShown } from '../../logic/useWhileShown';
import { phoneRule, type Details } from './schema';

const PAUSE_MS = 300;

/** Runs `check` with the last text once the typing pauses. */
function useAfterTyping(check: (text: string) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (text: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => check(text), PAUSE_MS);
  };
}

/**
 * Asks the back end about the e-mail address and the phone number while the rest is typed. A text that can't be right starts no
 * check, and takes back none that waits.
 */
export function useFieldChecks({ setFieldTouched, setFieldError }: RecordForm<Details>) {
  const whileShown = useWhileShown();
  const [isEmailAvailable, setEmailAvailable] = useState(true);
  const [isCheckingEmail, setCheckingEmail] = useState(false);

  const checkifEmailIsAvailableComplete = (status: string, answer: unknown) => {
    setCheckingEmail(false);
    const isTaken = answer === EMAIL_TAKEN;
    setEmailAvailable(!isTaken);
    // The address stays as it was typed: the registration itself tells whether it can be had.
    if (status !== 'success' && !isTaken) handleError(answer, 'Please re-enter your email');
  };
  const checkEmail = useAfterTyping((email) => {
    setCheckingEmail(true);
    dispatch(checkEmailAvailability(email, whileShown(checkifEmailIsAvailableComplete)));
  });
  const checkPhone = useAfterTyping((phone) => {
    dispatch(
      prevalidateSignupField(
        { phone: formatPhoneNumber(phone) },
        whileShown((status, refusal) => {
          if (status !== 'error' || typeof refusal !== 'string') return;
          void setFieldTouched('phone', true, false);
          setFieldError('phone', refusal);
        }),
      ),
    );
  });

  return {
    isEmailAvailable,
    isCheckingEmail,
    onEmailChange: (email: string) => {
      if (emailRule().isValidSync(email)) checkEmail(email.trim());
    },
    onPhoneNumberChange: (phone: string) => {
      if (phoneRule.isValidSync(phone)) checkPhone(phone);
    },
  };
}
