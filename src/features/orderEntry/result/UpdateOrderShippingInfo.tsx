import { FormScreen } from '@/components/forms/FormScreen';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { AddressFields } from '@/features/customers/public';
import { fetchNewestOrder, orderSubject, refreshOrders, updateOrderShippingDetails, useOrderScreen } from '@/features/orders/public';
import type { OrderAddress, OrderRecord } from '@/features/orders/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { isRecord } from '@/utils/answer';
import { readDate } from '@/utils/date';

const noAddress: OrderAddress = { first_name: '', last_name: '', street: '', city: '', state: '', country: '', zip: '', phone: '' };

/** Where an order goes. */
export default function UpdateOrderShippingInfo() {
  return (
    <RecordScreen title="Edit Shipping Address" {...useOrderScreen()}>
      {(order) => <AddressPage order={order} />}
    </RecordScreen>
  );
}

/** The back end takes the whole order, with its day in a form of its own. One that can't be read goes back as it came. */
function withAddress(order: OrderRecord, shipping_details: OrderAddress): OrderRecord {
  const date = readDate(order.order_date);
  return { ...order, shipping_details, order_date: order.order_date && date.isValid() ? date.format('D/MM/YYYY') : order.order_date };
}

const save = (order: OrderRecord) =>
  new Promise<void>((resolve, reject) => {
    dispatch(
      updateOrderShippingDetails(order.id, order, (status, failure) => {
        if (status === 'success') resolve();
        else reject(failure as Error);
      }),
    );
  });

function AddressPage({ order }: { order: OrderRecord }) {
  const form = useRecordForm<{ shipping_details: OrderAddress }, OrderRecord>({
    record: order,
    valuesOf: (record) => ({ shipping_details: isRecord(record?.shipping_details) ? record.shipping_details : noAddress }),
    savesUnchanged: true,
    subject: orderSubject(order),
    loadNewest: () => fetchNewestOrder(order.id),
    send: ({ shipping_details }, { newest }) => save(withAddress(newest!, shipping_details)),
    handleDone: (_, { shipping_details }) => refreshOrders({ id: order.id, shipping_details }),
    leave: () => navigateToRoute('ORDER_SUCCESS', { message: 'Shipping details have been updated successfully!', removeShareOrder: true, popCount: 2 }),
    failed: 'The shipping address could not be saved',
    reload: () => refreshOrders(),
  });
  return (
    <FormScreen title="Edit Shipping Address" form={form}>
      <AddressFields name="shipping_details" />
    </FormScreen>
  );
}
