/*
 * Loads a customer and their orders side by side and shows them in two tabs under a header with
 * the customer's name. The id from the route drives both queries; `RecordScreen` gets the
 * customer's query and hands the loaded record to the function inside it, which renders the tabs.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { TabHeader } from '@/components/headers/TabHeader';
import { Text } from '@/components/text/Text';
import { mayManage } from '@/features/auth/public';
import { useOrders } from '@/features/orders/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useRecordId } from '@/navigation/core/useRecordId';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';
import { forgetDeletedCustomer } from '../api/kept';
import { useCustomer } from '../api/queries';
import { customerTexts, SCREEN_EDIT_CUSTOMER } from '../constants';
import { shownName } from '../logic/names';
import { CustomerInformation } from './CustomerInformation';
import { RecentPurchases } from './RecentPurchases';

/**
 * The order matters: `tab` is an index into this list, and 0 shows the purchases.
 */
const tabs = [{ title: 'Recent Purchases' }, { title: 'Customer Information' }];

/** One customer: what was bought, and how to reach them. */
export default function CustomerDetails() {
  const id = useRecordId();
  // The right to manage `messaging` is the one that allows editing customers.
  const canEdit = useAppSelector(mayManage('messaging'));
  const [tab, setTab] = useState(0);
  // The id is undefined when the route carries none that can be used, as with `{ id: 'x' }`; the
  // orders are then not asked for either.
  const query = useCustomer(id);
  // Asked for here and not in its tab: changing tabs fetches nothing.
  const orders = useOrders({ customer_id: id }, id !== undefined);

  // Undefined until the answer is there, and also when the answer lacks a customer; the title is
  // then "Customer", as it is for one without a name.
  const customer = query.data?.customer;
  return (
    <RecordScreen
      query={query}
      record={customer}
      texts={customerTexts}
      handleGone={() => forgetDeletedCustomer(id)}
      title={(customer && shownName(customer)) || 'Customer'}
      rightComponent={customer && canEdit ? <Text style={styles.edit}>Edit</Text> : undefined}
      handleRightPress={() => navigateToRoute('CUSTOMER', { action: SCREEN_EDIT_CUSTOMER, id })}
    >
      {(shown) => (
        <>
          <TabHeader tabEntries={tabs} currentTabIndex={tab} handleTabChange={setTab} containerStyle={styles.tabs} />
          <View style={Layout.screen}>
            {tab === 0 ? <RecentPurchases name={shownName(shown)} orders={orders} /> : <CustomerInformation customer={shown} />}
          </View>
        </>
      )}
    </RecordScreen>
  );
}

const styles = StyleSheet.create({
  edit: { ...Typography.bodyBigMedium, color: Colors.primary },
  tabs: { paddingTop: 0 },
});
