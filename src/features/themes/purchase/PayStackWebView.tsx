/*
 * Hosts the payment page of a theme and sends each outcome on. Success opens the status screen
 * above the payment page, while failure puts it in place of that page. Whoever leaves early starts
 * a wait that checks whether the theme was bought after all.
 */
import { HostedPaymentPage } from '@/components/results/HostedPaymentPage';
import { navigateToRoute, replaceRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { awaitPayment } from '@/services/awaitPayment';
import { isThemeBought } from '../api/queries';
import { themeSubject } from '../logic/owned';

/** Where a theme is paid for. */
export default function PayStackWebView() {
  const { url } = useParams('PAYSTACK_WEBVIEW');
  // Without a usable id the page gets no url.
  const id = useRecordId('themePurchasedId');
  return (
    <HostedPaymentPage
      url={id === undefined ? undefined : url}
      handleSuccess={() => navigateToRoute('THEME_PURCHASE_STATUS', { id: id!, type: 'success' })}
      handleFailure={() => replaceRoute('THEME_PURCHASE_STATUS', { id: id!, type: 'error' })}
      handleLeft={() => void awaitPayment(themeSubject(id!), () => isThemeBought(id!))}
    />
  );
}
