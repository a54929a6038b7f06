import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useRecordForm, type RecordFormOptions } from '@/components/forms/useRecordForm';
import { trackEvent } from '@/services/analytics';
import { ShowFlashMessage } from '@/services/feedback';

interface VerificationFormOptions<Values extends object, Stored> extends Pick<
  RecordFormOptions<Values, Stored, unknown>,
  'record' | 'valuesOf' | 'schema' | 'send' | 'isReady' | 'reload'
> {
  /** As the owner calls the check. */
  name: string;
  events: { success: string; failure: string };
  /** What is said of a failure of which the back end says nothing. */
  failure: string;
  /** Hears at once that the check went well, before the merchant has read it. */
  handleVerified?: () => void;
}

/** The form of one of the three checks, and how its last try ended. What is typed and sent is kept nowhere but in the form. */
export function useVerificationForm<Values extends object, Stored = unknown>({
  name,
  events,
  failure,
  handleVerified,
  ...options
}: VerificationFormOptions<Values, Stored>) {
  const [end, setEnd] = useState<{ status?: 'success' | 'error'; text: string }>({ text: '' });
  const finish = (status: 'success' | 'error', text = '') => {
    setEnd({ status, text });
    void trackEvent(events[status === 'success' ? 'success' : 'failure'], undefined, ['mixpanel', 'customer_io', 'uxcam']);
  };
  const navigation = useNavigation();
  const form = useRecordForm<Values, Stored>({
    ...options,
    subject: { key: 'identity', name },
    // A number that was linked meanwhile would be refused.
    canWait: false,
    staysOpen: true,
    handleDone: () => {
      finish('success');
      handleVerified?.();
      // The next step comes once the owner has read it; who has left is not to be asked for the same again.
      if (navigation.isFocused()) return undefined;
      ShowFlashMessage({ message: 'Verification Successful', type: 'success', icon: 'success' });
      return options.reload?.();
    },
    failed: 'Verification Failed',
    handleProblem: ({ text }) => {
      finish('error', text || failure);
      return navigation.isFocused();
    },
  });
  return {
    form,
    /** For `VerificationStatusModal`. */
    result: {
      status: end.status,
      errorMessageDescription: end.text,
      handleErrorPrimaryBtnPress: () => setEnd({ text: '' }),
      handleCancel: form.letGo,
    },
  };
}
