import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { SearchField } from '@/components/headers/SearchField';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import { useCustomers } from '../../api/queries';
import type { CustomerRecord } from '../../types';
import { CustomerChoice } from './CustomerChoice';

interface CustomerChecklistProps {
  chosen: ReadonlySet<number>;
  selectCustomer: (id: number) => void;
  /** Nobody was chosen when the group was to be made. */
  isMemberMissing: boolean;
}

/** All customers to tick. A tick stays while a search shows others. */
export function CustomerChecklist({ chosen, selectCustomer, isMemberMissing }: CustomerChecklistProps) {
  const [search, setSearch] = useState('');
  const customers = useCustomers({ search });
  // A new function with every tick: it draws the rows in view anew, and no others.
  const renderCustomer = useCallback(
    (customer: CustomerRecord) => <CustomerChoice customer={customer} isChosen={chosen.has(customer.id)} selectCustomer={selectCustomer} />,
    [chosen, selectCustomer],
  );
  return (
    <View style={styles.box}>
      <View style={styles.search}>
        <SearchField value={search} handleChange={setSearch} placeholder="Search Customer" isSearching={search !== '' && customers.isLoading === true} />
      </View>
      <Divider />
      <View style={[Layout.rowSpacedNoFlex, styles.count]}>
        <Text style={Typography.bodyMediumMedium}>Select group members</Text>
        <Text style={styles.number}>Selected: {chosen.size}</Text>
      </View>
      {/* Above the rows and not among them: it is seen wherever they are scrolled to. */}
      {isMemberMissing ? <Text role="alert" numberOfLines={1} style={styles.missing}>Please select a customer to add to this group</Text> : null}
      <PagedList
        name="customers"
        list={customers}
        renderRow={renderCustomer}
        empty={<Text style={styles.empty}>You don&apos;t have any customer{search ? ' that matches your search' : ''}</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, marginHorizontal: 16, marginBottom: 16, borderWidth: 1, borderColor: Colors.grey, borderRadius: 4, overflow: 'hidden' },
  search: { flexDirection: 'row', padding: 8 },
  count: { paddingHorizontal: 16, paddingVertical: 8 },
  number: { ...Typography.bodyMedium, color: Colors.textGrey },
  missing: { ...Typography.bodyMedium, color: Colors.red, paddingHorizontal: 16, paddingBottom: 8 },
  // In the middle, clear of the sign for a refresh.
  empty: { margin: 'auto', padding: 16, textAlign: 'center', color: Colors.textGrey },
});
