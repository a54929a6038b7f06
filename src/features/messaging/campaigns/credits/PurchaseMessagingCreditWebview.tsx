/*
 * Shows the hosted payment page and reports how it was left. Success swaps this route for the
 * success screen, and leaving in either way starts awaitCredits.
 */
import { useRef } from 'react';
import { HostedPaymentPage } from '@/components/results/HostedPaymentPage';
import { replaceRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { awaitCredits } from '../../api/creditPayment';
import type { CreditPayment } from '../../types';

/** The gateway's page for a purchase of credits. */
export default function PurchaseMessagingCreditWebview() {
  const payment = useParams('PURCHASE_MESSAGING_CREDIT_WEBVIEW');
  const isPaid = useRef(false);
  // The flag has to be set before the route is replaced, because handleLeft reads it when the page
  // goes away.
  const showSuccess = () => {
    isPaid.current = true;
    replaceRoute('PURCHASE_MESSAGING_CREDIT_SUCCESS', payment as CreditPayment);
  };
  return <HostedPaymentPage url={payment.authorization_url} handleSuccess={showSuccess} handleLeft={() => awaitCredits(isPaid.current)} />;
}
