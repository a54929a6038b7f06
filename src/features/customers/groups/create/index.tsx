import { useCallback, useEffect, useState } from 'react';
import { Formik } from 'formik';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { object, string } from 'yup';
import { FormInput } from '@/components/forms/FormInput';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { SelectableRow } from '@/components/lists/TickRow';
import { useSelection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { Colors } from '@/theme';
import { useCustomers } from '../../api/queries';
import { listedName } from '../../logic/names';
import { fetchAllCustomers } from '../../state/actions';
import type { CustomerRecord } from '../../types';
import { MemberCount } from './MemberCount';
import { performCreateCustomerGroup } from './performCreateCustomerGroup';

const noValues = { name: '' };
const schema = object({ name: string().trim().required('Please enter a name for this customer group') });

/** Names a new group and picks its members. */
export default function CreateCustomerGroup() {
  const dispatch = useDispatch();
  const [search, setSearch] = useState('');
  const customers = useCustomers({ search });
  const members = useSelection<CustomerRecord>();
  const [refused, setRefused] = useState<readonly CustomerRecord[]>();
  const [isCreated, setCreated] = useState(false);
  useLeaveWhen(isCreated);
  useEffect(() => { dispatch(fetchAllCustomers()); }, [dispatch]);

  const renderCustomer = useCallback((customer: CustomerRecord) => (
    <SelectableRow selection={members} row={customer}><Text numberOfLines={1} style={styles.customer}>{listedName(customer)}</Text></SelectableRow>
  ), [members]);
  const confirmSaveAction = async ({ name }: typeof noValues) => {
    const chosen = members.rows();
    setRefused(chosen.length === 0 ? chosen : undefined);
    if (chosen.length === 0 || !await performCreateCustomerGroup({ name, customers: chosen.map(({ id }) => id) })) return;
    dispatch(fetchAllCustomers());
    setCreated(true);
  };

  return (
    <Formik initialValues={noValues} validationSchema={schema} onSubmit={confirmSaveAction}>
      {({ isSubmitting, submitForm }) => (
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
          done={{ title: 'Create Customer Group', handlePress: submitForm, loading: isSubmitting || isCreated }}
        >
          <FormInput
            name="name"
            inputType="textCapWords"
            textInputProps={{ label: 'Customer group name', maxLength: 255, disabled: isSubmitting }}
            containerStyle={styles.name}
          />
        </PickerScreen>
      )}
    </Formik>
  );
}

const styles = StyleSheet.create({
  name: { paddingHorizontal: 16, paddingTop: 16 },
  customer: { flex: 1 },
  // In the middle, clear of the sign for a refresh.
  empty: { margin: 'auto', padding: 16, textAlign: 'center', color: Colors.textGrey },
});
