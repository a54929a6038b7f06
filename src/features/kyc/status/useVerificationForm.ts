import { useState } from 'react';
import { useRecordForm, type RecordFormOptions } from '@/components/forms/useRecordForm';
import { trackEvent } from '@/services/analytics';

interface VerificationFormOptions<Values extends object, Stored> extends Pick<
  RecordFormOptions<Values, Stored, unknown>,
  'record' | 'valuesOf' | 'schema' | 'send' | 'isReady' | 'reload'
> {
  events: { success: string; failure: string };
  /** What is said of a failure of which the back end says nothing. */
  failure: string;
  /** Hears at once that the check went well, before the merchant has read it. */
  handleVerified?: () => void;
}

/** The form of one of the three checks, and how its last try ended. What is typed and sent is kept nowhere but in the form. */
export function useVerificationForm<Values extends object, Stored = unknown>({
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
  const form = useRecordForm<Values, Stored>({
    ...options,
    staysOpen: true,
    handleDone: () => {
      finish('success');
      handleVerified?.();
    },
    handleProblem: ({ text }) => {
      finish('error', text || failure);
      return true;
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
