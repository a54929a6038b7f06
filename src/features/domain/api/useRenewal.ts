import { useNavigation } from '@react-navigation/native';
import { replaceRoute } from '@/navigation/core/navigate';
import { awaitPayment, isPaidByNow, tellUnpaid } from '@/services/awaitPayment';
import { ShowFlashMessage } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { showRenewed } from '../end/showEnd';
import { domainSubject, readDomain } from '../logic/domain';
import { forgetExpiry, reloadDomains } from './kept';
import { lookAtDomain, renewDomain } from './requests';
import { tellRefusal } from './tellRefusal';

/** Begins the renewal of a domain, which is paid for on the gateway's page in place of its own. */
export function useRenewal(id: number, name: string) {
  const navigation = useNavigation();
  const subject = domainSubject(name);
  const isRenewed = async () => {
    const isDone = !readDomain(await lookAtDomain(id)).isRenewalDue;
    if (isDone) reloadDomains();
    return isDone;
  };
  return useChange({
    subject,
    deed: 'Renewal',
    send: async () => ((await isPaidByNow(isRenewed)) ? ('paid' as const) : renewDomain(id)),
    handleDone: (answer) => {
      if (answer === 'paid') {
        ShowFlashMessage({ message: 'This domain is renewed already', type: 'success', icon: 'success' });
        return;
      }
      const url = answer ? answer.data?.authorization_url : undefined;
      const handlePaymentSuccess = () => {
        forgetExpiry(id);
        showRenewed();
      };
      if (!navigation.isFocused()) tellUnpaid();
      else if (url)
        replaceRoute('PAYSTACK_PAYMENT_GATEWAY', { url, handleSuccess: handlePaymentSuccess, handleLeft: () => void awaitPayment(subject, isRenewed) });
    },
    failed: 'The domain could not be renewed',
    handleProblem: tellRefusal,
  });
}
