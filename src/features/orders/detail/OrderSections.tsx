import { Text } from '@/components/text/Text';
import type { useCustomer } from '@/features/customers/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { Typography } from '@/theme';
import { flagOf } from '@/utils/answer';
import { useOneAtATime } from '@/utils/hooks';
import type { ShippingAction } from '../constants';
import { printShippingSlip } from '../documents/sendDocument';
import { readOrder } from '../logic/readOrder';
import { getPaymentOptions, isCancellable, nextShippingAction, type PaymentOption } from '../logic/status';
import type { OrderRecord } from '../types';
import { CustomerSection } from './CustomerSection';
import type { DialogName } from './dialogs';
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
  customer: ReturnType<typeof useCustomer>;
  userHasManageAccess: boolean;
  /** While something is done to the order, or it has to be loaded again first. */
  isLocked: boolean;
  isUpdatingShippingStatus: boolean;
  ask: (dialog: DialogName) => void;
  confirmPayment: () => void;
}

const shippingTitles: Record<ShippingAction, string> = {
  markAsShipped: 'Mark as Shipped',
  markAsDelivered: 'Mark as Delivered',
  markAsReturned: 'Mark as Returned',
};

const TagSection = ({ tag }: { tag: string }) => <Panel title="Tag Number" end={<Text style={Typography.bodyBigMedium}>{tag}</Text>} />;

/** Everything about one order, from top to bottom. */
export function OrderSections({
  latest,
  shown,
  customer: { data, isLoading },
  userHasManageAccess,
  isLocked,
  isUpdatingShippingStatus,
  ask,
  confirmPayment,
}: OrderSectionsProps) {
  const hasTags = useAppSelector(({ settings }) => flagOf(settings.store?.settings?.order_tag));
  const [alonePrinting, isPrinting] = useOneAtATime();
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
    { title: 'Print Shipping Slip', action: () => alonePrinting(() => printShippingSlip(latest)), loading: isPrinting, disabled: isPrinting },
  ];
  return (
    <>
      <Summary order={shown} cancel={canAct && isCancellable(shown) ? () => ask('cancel') : undefined} isLocked={isLocked} />
      {customer_id === undefined ? null : <CustomerSection order={shown} customer={data?.customer} isLoading={isLoading} />}
      <ProductsSection order={shown} canResolve={canAct} isLocked={isLocked} />
      <PaymentSection
        order={shown}
        options={canAct ? getPaymentOptions(shown).map((title) => ({ title, action: paymentActions[title] })) : []}
        isLocked={isLocked}
      />
      {note ? (
        <Panel title="Note">
          <Text style={Typography.bodyMedium}>{note}</Text>
        </Panel>
      ) : null}
      {hasTags && tag ? <TagSection tag={tag} /> : null}
      <ShippingStatusSection
        order={shown}
        customer={data?.customer}
        canEditAddress={canAct}
        isUpdatingShippingStatus={isUpdatingShippingStatus}
        shippingActions={userHasManageAccess ? shippingActions : []}
      />
      <TransactionsSection order={shown} onRefundPress={canAct ? () => ask('refund') : undefined} isLocked={isLocked} />
    </>
  );
}
