import { RecordScreen } from '@/components/headers/RecordScreen';
import { SCREEN_EDIT_ORDER } from '@/features/orders/constants';
import { useOrderScreen } from '@/features/orders/public';
import { useParams } from '@/navigation/core/useParams';
import { idOf } from '@/utils/answer';
import { OrderForm } from './OrderForm';

/** Records a sale, or edits an order once it is there. */
export default function Order() {
  const { action, isFirstSignIn, callerRoute, customer_details } = useParams('ORDER');
  if (action === SCREEN_EDIT_ORDER) return <EditOrder />;
  return <OrderForm isFirstSignIn={isFirstSignIn} isFromConversation={callerRoute === 'MESSAGE_CHAT'} customerId={idOf(customer_details?.customer_id)} />;
}

const EditOrder = () => (
  <RecordScreen title="Edit Order" {...useOrderScreen()}>
    {(order) => <OrderForm order={order} />}
  </RecordScreen>
);
