import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { Text } from '@/components/text/Text';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { ROUTES } from '@/constants/routes';
import { mayManage } from '@/features/auth/public';
import { useOrders } from '@/features/orders/public';
import { goBack, navigateToRoute } from '@/navigation/core/navigate';
import { useLeaveWithoutRecord } from '@/navigation/core/useLeaveWithoutRecord';
import { useRecordId } from '@/navigation/core/useRecordId';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';
import { useCustomer } from '../api/queries';
import { SCREEN_EDIT_CUSTOMER } from '../constants';
import { shownName } from '../logic/names';
import { CustomerInformation } from './CustomerInformation';
import { RecentPurchases } from './RecentPurchases';

const tabs = [{ title: 'Recent Purchases' }, { title: 'Customer Information' }];
const texts = { gone: 'Customer no longer exists', failed: 'An error occured while fetching customer' };

/** One customer: what was bought, and how to reach them. */
export default function CustomerDetails() {
  const id = useRecordId();
  const canGoBack = useNavigation().canGoBack();
  const canEdit = useAppSelector(mayManage('messaging'));
  const [tab, setTab] = useState(0);
  const query = useCustomer(id);
  // Asked for here and not in its tab: changing tabs fetches nothing.
  const orders = useOrders({ customer_id: id }, id !== undefined);
  useLeaveWithoutRecord(query, texts, QUERY_KEYS.ZAVLO_CUSTOMERS);

  const customer = query.data?.customer;
  const edit = () => { if (id !== undefined) navigateToRoute(ROUTES.CUSTOMER, { action: SCREEN_EDIT_CUSTOMER, id }); };
  return (
    <Screen>
      <Header
        title={(customer && shownName(customer)) || 'Customer'}
        titleContainerStyle={styles.title}
        left={canGoBack}
        handleLeftPress={() => goBack()}
        right
        rightComponent={customer && canEdit ? <Text style={styles.edit}>Edit</Text> : undefined}
        handleRightPress={edit}
      />
      {customer ? (
        <>
          <TabHeader tabEntries={tabs} currentTabIndex={tab} handleTabChange={setTab} containerStyle={styles.tabs} />
          <View style={Layout.screen}>
            {tab === 0 ? <RecentPurchases name={shownName(customer)} orders={orders} /> : <CustomerInformation customer={customer} />}
          </View>
        </>
      ) : <View style={Layout.screen}><ActivityIndicatorInternal isVisible loadingText="Fetching customer..." /></View>}
    </Screen>
  );
}

const styles = StyleSheet.create({
  // A name needs more room than the words beside it.
  title: { flex: 3 },
  edit: { ...Typography.bodyBigMedium, color: Colors.primary },
  tabs: { paddingTop: 0 },
});
