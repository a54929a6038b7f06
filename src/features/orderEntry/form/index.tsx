import { RecordScreen } from '@/components/headers/RecordScreen';
import { ROUTES } from '@/constants/routes';
import { orderTexts, SCREEN_EDIT_ORDER } from '@/features/orders/constants';
import { forgetDeletedOrders, useOrder } from '@/features/orders/public';
import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { idOf } from '@/utils/answer';
import { OrderForm } from './OrderForm';

/** Records a sale, or edits an order once it is there. */
export default function Order() {
  const { action, isFirstSignIn, callerRoute, customer_details } = useParams('ORDER');
  const id = useRecordId();
  if (action === SCREEN_EDIT_ORDER) return <EditOrder id={id} />;
  return <OrderForm isFirstSignIn={isFirstSignIn} isFromConversation={callerRoute === ROUTES.MESSAGE_CHAT} customerId={idOf(customer_details?.customer_id)} />;
}

function EditOrder({ id }: { id?: number }) {
  const query = useOrder(id);
  return (
    <RecordScreen title="Edit Order" query={query} record={query.data?.order} texts={orderTexts} handleGone={() => id !== undefined && forgetDeletedOrders(id)} hasOwnPage>
      {(order) => <OrderForm order={order} />}
    </RecordScreen>
  );
}
