import { ScrollView, StyleSheet } from 'react-native';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { RetryLine } from '@/components/lists/RetryLine';
import { Text } from '@/components/text/Text';
import { useCustomer } from '@/features/customers/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { flagOf } from '@/utils/answer';
import { useBusy } from '@/utils/hooks';
import type { ShippingAction } from '../constants';
import { copyShippingAddress } from '../documents/downloads';
import { saveProof } from '../documents/saveProof';
import { printShippingSlip } from '../documents/sendDocument';
import type { ResolveAction } from '../logic/attention';
import { readOrder } from '../logic/readOrder';
import { isCancellable, nextShippingAction, paymentOptionsOf, type PaymentOption } from '../logic/status';
import type { OrderHistoryEntry, OrderRecord } from '../types';
import { CustomerSection } from './CustomerSection';
import type { DialogName } from './dialogs';
import { OrderHistory } from './OrderHistory';
import { Panel } from './Panel';
import { PaymentSection } from './PaymentSection';
import { ProductsSection } from './ProductsSection';
import { ShippingStatusSection } from './ShippingStatusSection';
import { Summary } from './Summary';
import { TransactionsSection } from './TransactionsSection';

interface OrderSectionsProps {
  latest: OrderRecord;
  /** The latest, or an earlier version: that one can only be looked at. */
  shown: OrderRecord;
  version: OrderHistoryEntry | undefined;
  showVersion: (version?: OrderHistoryEntry) => void;
  customer: ReturnType<typeof useCustomer>;
  userHasManageAccess: boolean;
  /** While something is done to the order, or it has to be loaded again first. */
  isLocked: boolean;
  isUpdatingShippingStatus: boolean;
  /** The last load failed, and the order may have changed. */
  isOutdated: boolean;
  isRefreshing: boolean;
  refresh: () => void;
  ask: (dialog: DialogName) => void;
  confirmPayment: () => void;
  resolve: (action: ResolveAction) => void;
  previewImage: () => void;
}

const shippingTitles: Record<ShippingAction, string> = { markAsShipped: 'Mark as Shipped', markAsDelivered: 'Mark as Delivered', markAsReturned: 'Mark as Returned' };

/** Everything about one order, from top to bottom. */
export function OrderSections({
  latest, shown, version, showVersion, customer, userHasManageAccess, isLocked, isUpdatingShippingStatus, isOutdated, isRefreshing, refresh, ask, confirmPayment, resolve,
  previewImage,
}: OrderSectionsProps) {
  const hasTags = useAppSelector(({ settings }) => flagOf(settings.store?.settings?.order_tag));
  const [printSlip, isPrinting] = useBusy(() => printShippingSlip(latest));
  const { id, customer_id, note, tag } = readOrder(shown);
  const canAct = userHasManageAccess && shown === latest;

  const paymentActions: Record<PaymentOption, () => void> = {
    'Record Payment': () => navigateToRoute('RECORD_PAYMENT', { id, customer_id }),
    'Confirm Payment': confirmPayment,
    'Reject Payment': () => ask('reject'),
    'Send Payment Request': () => ask('requestPayment'),
  };
  const step = canAct ? nextShippingAction(shown) : undefined;
  const shippingActions = [
    ...(step ? [{ title: shippingTitles[step], action: () => ask(step), disabled: isLocked }] : []),
    { title: 'Print Shipping Slip', action: printSlip, loading: isPrinting, disabled: isPrinting },
  ];
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}>
      {isOutdated ? <RetryLine text="The order could not be loaded again. It may have changed." retry={refresh} /> : null}
      {readOrder(latest).order_history.length > 0 ? <OrderHistory order={latest} selectedHistory={version} onHistorySelected={showVersion} /> : null}
      <Summary order={shown} cancel={canAct && isCancellable(shown) ? () => ask('cancel') : undefined} isLocked={isLocked} />
      {customer_id === undefined ? null : <CustomerSection order={shown} customer={customer.data?.customer} isLoading={customer.isLoading} />}
      <ProductsSection order={shown} resolve={canAct ? resolve : undefined} isLocked={isLocked} />
      <PaymentSection
        order={shown}
        previewImage={previewImage}
        downloadFile={saveProof}
        getPaymentOptions={() => paymentOptionsOf(shown).map((title) => ({ title, action: paymentActions[title] }))}
        userHasManageAccess={canAct}
        isLocked={isLocked}
      />
      {note ? <Panel title="Note"><Text style={Typography.bodyMedium}>{note}</Text></Panel> : null}
      {hasTags && tag ? <Panel title="Tag Number" end={<Text style={Typography.bodyBigMedium}>{tag}</Text>} /> : null}
      <ShippingStatusSection
        order={shown}
        customer={customer.data?.customer}
        handleCopyUrlButtonPress={copyShippingAddress}
        userHasManageAccess={userHasManageAccess}
        canEditAddress={canAct}
        isUpdatingShippingStatus={isUpdatingShippingStatus}
        shippingActions={shippingActions}
      />
      <TransactionsSection order={shown} onRefundPress={canAct ? () => ask('refund') : undefined} isLocked={isLocked} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.greyLighter },
  content: { flexGrow: 1, paddingBottom: 24 },
});
