import { useCallback, useEffect, useState } from 'react';
import { FormikProvider } from 'formik';
import { StyleSheet } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { SelectableRow } from '@/components/lists/TickRow';
import { useOnlyListed, useSelection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { dispatch } from '@/state/dispatch';
import { Colors } from '@/theme';
import { useCustomers } from '../../api/queries';
import { listedName } from '../../logic/names';
import { fetchAllCustomers } from '../../state/actions';
import type { CustomerRecord } from '../../types';
import { MemberCount } from './MemberCount';
import { useGroupForm } from './useGroupForm';

/** Names a new group and picks its members. */
export default function CreateCustomerGroup() {
  const [search, setSearch] = useState('');
  const customers = useCustomers({ search });
  const members = useSelection<CustomerRecord>();
  useOnlyListed(members, customers);
  const { form, refused } = useGroupForm(members);
  useEffect(() => dispatch(fetchAllCustomers()), []);

  const renderCustomer = useCallback(
    (customer: CustomerRecord) => (
      <SelectableRow selection={members} row={customer}>
        <Text numberOfLines={1} style={styles.customer}>
          {listedName(customer)}
        </Text>
      </SelectableRow>
    ),
    [members],
  );
  return (
    <FormikProvider value={form}>
      <PickerScreen
        title="Create Customer Group"
        search={search}
        setSearch={setSearch}
        searchPlaceholder="Search Customer"
        summary={<MemberCount members={members} refused={refused} />}
        name="customers"
        list={customers}
        renderRow={renderCustomer}
        empty={<Text style={styles.empty}>You don&apos;t have any customer{search ? ' that matches your search' : ''}</Text>}
        done={{ title: 'Create Customer Group', handlePress: form.submit, loading: form.isLocked }}
      >
        <FormInput name="name" label="Customer group name" inputType="textCapWords" maxLength={255} containerStyle={styles.name} />
      </PickerScreen>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({
  name: { paddingHorizontal: 16, paddingTop: 16 },
  customer: { flex: 1 },
  // In the middle, clear of the spinner of a refresh.
  empty: { margin: 'auto', padding: 16, textAlign: 'center', color: Colors.textGrey },
});
