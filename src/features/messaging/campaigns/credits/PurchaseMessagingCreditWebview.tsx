import { useEffect, useEffectEvent, useState } from 'react';
import { HostedPaymentPage } from '@/components/results/HostedPaymentPage';
import { replaceRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { awaitCredits } from '../../api/creditPayment';
import type { CreditPayment } from '../../types';

/** The gateway's page for a purchase of credits. */
export default function PurchaseMessagingCreditWebview() {
  const payment = useParams('PURCHASE_MESSAGING_CREDIT_WEBVIEW');
  const [isPaid, setPaid] = useState(false);
  // A push may have brought another screen: it must not be replaced.
  const isSeenPaid = useWhenShown(isPaid);
  const showSuccess = useEffectEvent(() => replaceRoute('PURCHASE_MESSAGING_CREDIT_SUCCESS', payment as CreditPayment));
  useEffect(() => {
    if (isSeenPaid) showSuccess();
  }, [isSeenPaid]);
  return <HostedPaymentPage url={payment.authorization_url} handleSuccess={() => setPaid(true)} handleLeft={() => awaitCredits(isPaid)} />;
}
