import { RecordScreen } from '@/components/headers/RecordScreen';
import { useOrderScreen } from '../api/useOrderScreen';
import { OrderPage } from './OrderPage';

export default function OrderDetails() {
  const screen = useOrderScreen();
  return (
    <RecordScreen title="Order" {...screen}>
      {(order) => <OrderPage order={order} isRefreshing={screen.query.isRefetching} hasFailed={screen.query.isError} refresh={screen.query.refetch} />}
    </RecordScreen>
  );
}
