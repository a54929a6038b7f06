import { useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyCustomers } from '@/assets/pictures/EmptyCustomers';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { SCREEN_ADD_CUSTOMER } from '@/features/customers/constants';
import { CustomerPicture, readCustomer, shownName, useCustomers } from '@/features/customers/public';
import type { CustomerRecord } from '@/features/customers/types';
import { NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER } from '@/features/messaging/constants';
import { navigateToRoute, returnTo } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { Typography } from '@/theme';
import { holdsText } from '@/utils/text';

const empty = (
  <EmptyStateView
    Icon={<EmptyCustomers width={60} height={60} />}
    title="You have no customers yet"
    subtitle="Add a customer by clicking the + button above"
    hasPrimaryButton={false}
  />
);

interface CustomerListItemProps {
  customer: CustomerRecord;
  pick: (customer: CustomerRecord) => void;
}

const CustomerListItem = ({ customer, pick }: CustomerListItemProps) => (
  <PressableRow handlePress={() => pick(customer)}>
    <CustomerPicture customer={{ ...customer, avatar: null }} />
    <Text numberOfLines={1} style={styles.name}>
      {shownName(customer)}
    </Text>
  </PressableRow>
);

/** Picks a customer for a sale, or for a conversation that has none. */
export default function SelectCustomer() {
  const { callerRoute, isForCreateOrder } = useParams('SELECT_CUSTOMER') as { callerRoute?: string; isForCreateOrder?: boolean };
  const isForMessaging = callerRoute === 'MESSAGE_CHAT';
  const [search, setSearch] = useState('');
  const customers = useCustomers({ search });
  const rows = useMemo(
    () => customers.rows.filter((customer) => holdsText(search, shownName(customer), readCustomer(customer).description)),
    [customers.rows, search],
  );

  const pick = useCallback(
    (customer: CustomerRecord) => {
      const { id } = customer;
      const name = shownName(customer);
      if (!isForMessaging) returnTo('ORDER', { orderAction: { type: 'set_customer', data: { id, name } } });
      else {
        const action = { type: NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER, isForCreateOrder, data: { customer_id: id, customer_name: name } };
        returnTo('MESSAGE_CHAT', { action });
      }
    },
    [isForMessaging, isForCreateOrder],
  );
  const renderCustomer = useCallback((customer: CustomerRecord) => <CustomerListItem customer={customer} pick={pick} />, [pick]);

  return (
    <PickerScreen
      title="Select Customer"
      search={search}
      setSearch={setSearch}
      add={isForMessaging ? undefined : { label: 'Add Customer', handlePress: () => navigateToRoute('CUSTOMER', { action: SCREEN_ADD_CUSTOMER }) }}
      hasPictures
      name="customers"
      list={{ ...customers, rows }}
      renderRow={renderCustomer}
      empty={empty}
      loadingText={{ title: 'Fetching customers...', body: 'We are fetching all your customers...' }}
    />
  );
}

const styles = StyleSheet.create({ name: { ...Typography.bodyBig, flex: 1 } });
