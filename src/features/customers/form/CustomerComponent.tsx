import { View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useLeaveWithoutRecord } from '@/navigation/core/useLeaveWithoutRecord';
import { Layout } from '@/theme';
import { forgetDeletedCustomer } from '../api/kept';
import { useCustomer } from '../api/queries';
import { SCREEN_EDIT_CUSTOMER } from '../constants';
import { CustomerForm } from './CustomerForm';
import type { CustomerFormOptions } from './useCustomerForm';

interface CustomerComponentProps extends CustomerFormOptions {
  /** Anything but `SCREEN_EDIT_CUSTOMER` adds a customer. */
  action?: string;
  /** The customer to edit. */
  id?: number;
}

/** Adds a customer, or edits one once it is there. */
export function CustomerComponent({ action, id, ...options }: CustomerComponentProps) {
  if (action !== SCREEN_EDIT_CUSTOMER) return <CustomerForm {...options} />;
  return id === undefined ? <Nobody /> : <EditCustomer id={id} />;
}

/** A link may ask to edit a customer without saying whom. */
function Nobody() {
  useLeaveWhen(true);
  return null;
}

const texts = { gone: 'Customer no longer exists', failed: 'An error occured while fetching customer' };

function EditCustomer({ id }: { id: number }) {
  const query = useCustomer(id);
  useLeaveWithoutRecord(query, texts, () => forgetDeletedCustomer(id));
  const customer = query.data?.customer;
  if (customer) return <CustomerForm customer={customer} />;
  return (
    <Screen>
      <Header title="Edit Customer" left handleLeftPress={() => goBack(resetToMainTabs)} />
      <View style={Layout.screen}><ActivityIndicatorInternal isVisible loadingText="Fetching customer..." /></View>
    </Screen>
  );
}
