import { RetryLine } from '@/components/lists/RetryLine';
import { useOrder } from '@/features/orders/public';

/** Says why nothing can be paid for an order that may have changed and could not be loaded again. */
export function OutdatedOrder({ id }: { id: number }) {
  // Whoever shows this has loaded the order just now.
  const { isError, isFetching, refetch } = useOrder(id, false);
  return isError && !isFetching ? <RetryLine text="The order could not be loaded again. It may have changed." retry={() => void refetch()} /> : null;
}
