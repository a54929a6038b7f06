import { useCallback, useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { Formik } from 'formik';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { object, string } from 'yup';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { goBack } from '@/navigation/core/navigate';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { Layout } from '@/theme';
import { updateSetById } from '../../logic/chosenIds';
import { fetchAllCustomers } from '../../state/actions';
import { CustomerChecklist } from './CustomerChecklist';
import { performCreateCustomerGroup } from './performCreateCustomerGroup';

const noValues = { name: '' };
const schema = object({ name: string().trim().required('Please enter a name for this customer group') });
const nobody: ReadonlySet<number> = new Set();

/** Names a new group and picks its members. */
export default function CreateCustomerGroup() {
  const dispatch = useDispatch();
  const canGoBack = useNavigation().canGoBack();
  // In the order in which they were ticked.
  const [chosen, setChosen] = useState(nobody);
  const [isMemberMissing, setMemberMissing] = useState(false);
  const [isCreated, setCreated] = useState(false);
  useLeaveWhen(isCreated);
  useEffect(() => { dispatch(fetchAllCustomers()); }, [dispatch]);

  const selectCustomer = useCallback((id: number) => {
    setMemberMissing(false);
    setChosen((before) => updateSetById(before, id));
  }, []);
  const confirmSaveAction = async ({ name }: typeof noValues) => {
    setMemberMissing(chosen.size === 0);
    if (chosen.size === 0 || !await performCreateCustomerGroup({ name, customers: [...chosen] })) return;
    dispatch(fetchAllCustomers());
    setCreated(true);
  };

  // Made out here, so that typing the name doesn't draw the list anew.
  const checklist = <CustomerChecklist chosen={chosen} selectCustomer={selectCustomer} isMemberMissing={isMemberMissing} />;
  return (
    <Formik initialValues={noValues} validationSchema={schema} onSubmit={confirmSaveAction}>
      {({ isSubmitting, submitForm }) => (
        <Screen>
          <Header title="Create Customer Group" left={canGoBack} handleLeftPress={() => goBack()} titleContainerStyle={styles.title} />
          <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
            <FormInput
              name="name"
              inputType="textCapWords"
              textInputProps={{ label: 'Customer group name', maxLength: 255, disabled: isSubmitting }}
              containerStyle={styles.name}
            />
            {checklist}
          </KeyboardAvoidingView>
          {/* The keyboard covers the button, which leaves the rows found by a search in view on a small phone. */}
          <BottomActions>
            <PrimaryButton title="Create Customer Group" handlePress={submitForm} loading={isSubmitting || isCreated} />
          </BottomActions>
        </Screen>
      )}
    </Formik>
  );
}

const styles = StyleSheet.create({ title: { flex: 3 }, name: { padding: 16 } });
