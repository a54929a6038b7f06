/*
 * Chooses between adding and editing by `action`. Adding goes straight to the form with the given
 * options; editing first loads the customer through `RecordScreen` and renders the form once the
 * record is there, without those options.
 */
import { RecordScreen } from '@/components/headers/RecordScreen';
import { forgetDeletedCustomer } from '../api/kept';
import { useCustomer } from '../api/queries';
import { customerTexts, SCREEN_EDIT_CUSTOMER } from '../constants';
import { CustomerForm } from './CustomerForm';
import type { CustomerFormOptions } from './useCustomerForm';

interface CustomerComponentProps extends CustomerFormOptions {
  /** Anything but `SCREEN_EDIT_CUSTOMER` adds a customer. */
  action?: string;
  /** The customer to edit. */
  id?: number;
}

/** Adds a customer, or edits one once it is there. */
export const CustomerComponent = ({ action, id, ...options }: CustomerComponentProps) =>
  action === SCREEN_EDIT_CUSTOMER ? <EditCustomer id={id} /> : <CustomerForm {...options} />;

/**
 * A component of its own, so that `useCustomer` runs for editing and not for adding.
 */
function EditCustomer({ id }: { id?: number }) {
  const query = useCustomer(id);
  return (
    <RecordScreen
      title="Edit Customer"
      query={query}
      record={query.data?.customer}
      texts={customerTexts}
      handleGone={() => forgetDeletedCustomer(id)}
      hasOwnPage
    >
      {(customer) => <CustomerForm customer={customer} />}
    </RecordScreen>
  );
}
