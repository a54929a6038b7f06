import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { HostedPaymentPage } from '@/components/results/HostedPaymentPage';
import { replaceRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { fetchStoreInfo } from '@/state/settings/actions';
import type { CreditPayment } from '../../types';

/** The gateway's page for a purchase of credits. */
export default function PurchaseMessagingCreditWebview() {
  const dispatch = useDispatch();
  const payment = useParams('PURCHASE_MESSAGING_CREDIT_WEBVIEW');
  const isPaid = useRef(false);
  // Left too early, or without a connection, the page may not have said that it was paid: the credits then do, before anybody pays again.
  useEffect(
    () => () => {
      if (!isPaid.current) dispatch(fetchStoreInfo());
    },
    [dispatch],
  );
  const handleSuccess = () => {
    isPaid.current = true;
    replaceRoute('PURCHASE_MESSAGING_CREDIT_SUCCESS', payment as CreditPayment);
  };
  return <HostedPaymentPage url={payment.authorization_url} handleSuccess={handleSuccess} />;
}
