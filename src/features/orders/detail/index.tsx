import { RecordScreen } from '@/components/headers/RecordScreen';
import { useRecordId } from '@/navigation/core/useRecordId';
import { forgetDeletedOrders } from '../api/kept';
import { useOrder } from '../api/queries';
import { orderTexts } from '../constants';
import { OrderPage } from './OrderPage';

export default function OrderDetails() {
  const id = useRecordId();
  const query = useOrder(id);
  return (
    <RecordScreen title="Order" query={query} record={query.data?.order} texts={orderTexts} handleGone={() => id !== undefined && forgetDeletedOrders(id)} hasOwnPage>
      {(order) => <OrderPage order={order} isRefreshing={query.isRefetching} refresh={query.refetch} />}
    </RecordScreen>
  );
}
