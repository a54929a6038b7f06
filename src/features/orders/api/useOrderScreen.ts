import { useRecordId } from '@/navigation/core/useRecordId';
import { orderTexts } from '../constants';
import { forgetDeletedOrders } from './kept';
import { useOrder } from './queries';

/** For the screens about one order, which their route names: `<RecordScreen title="Order" {...useOrderScreen()}>{(order) => …}</RecordScreen>`. */
export function useOrderScreen() {
  const id = useRecordId();
  const query = useOrder(id);
  return {
    query,
    record: query.data?.order,
    texts: orderTexts,
    handleGone: () => {
      if (id !== undefined) forgetDeletedOrders(id);
    },
    hasOwnPage: true,
  };
}
