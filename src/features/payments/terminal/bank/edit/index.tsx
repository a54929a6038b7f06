import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { object, string } from 'yup';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { SelectInput } from '@/components/forms/SelectInput';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { Text } from '@/components/text/Text';
import { updateBankInformationRequest, useBanks } from '@/features/settings/public';
import { replaceRoute } from '@/navigation/core/navigate';
import { useLeaveWithoutRecord } from '@/navigation/core/useLeaveWithoutRecord';
import { showAlert } from '@/services/feedback';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { fetchStoreInfo, updateBankInfo } from '@/state/settings/actions';
import { mapBanksForSelect } from '@/state/settings/banks';
import { getBank } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';

const noBanks = 'An error occurred while fetching your bank info. Please try again';
const schema = object({
  slug: string().required('Please select a bank'),
  account_number: string().required('Please enter your account number').length(10, 'Please enter a valid account number'),
  account_name: string().required('Please enter your bank account name'),
});

/** Changes the bank account that the shop's money is paid into, on the way to a payment terminal. */
export default function UpdateSettlementAccount() {
  const query = useBanks();
  useLeaveWithoutRecord(query, { gone: noBanks, failed: noBanks });
  const account = useAppSelector(getBank);
  const banks = query.data;
  const record = useMemo(() => ({ account, banks }), [account, banks]);
  const form = useRecordForm({
    record,
    valuesOf: (stored) => {
      const { slug = '', account_number = '', account_name = '' } = stored?.account ?? {};
      // A bank that has left the list can't be saved: the merchant has to choose another one.
      const isKnown = !stored?.banks || stored.banks.some((bank) => bank.slug === slug);
      return { slug: isKnown ? slug : '', account_number, account_name };
    },
    schema,
    send: (values) => {
      const bank = banks?.find(({ slug }) => slug === values.slug);
      return updateBankInformationRequest({ ...values, bank_name: bank?.name ?? '', code: bank?.code ?? '' });
    },
    isDone: (answer) => answer?.success === true,
    handleDone: (answer) => {
      dispatch(fetchStoreInfo());
      if (answer?.bank) dispatch(updateBankInfo(answer.bank));
    },
    leave: () => replaceRoute('ADD_WHATSAPP_NUMBERS'),
    handleProblem: ({ kind, text, fields }) => {
      if (kind === 'told' || kind === 'aborted' || Object.keys(fields).length > 0) return false;
      showAlert({ title: 'Update Failed', desc: text || 'An error occurred. Please try again' });
      return true;
    },
    savesUnchanged: true,
  });
  return (
    <FormScreen title="Edit Account Details" form={form} hasHeaderSave={false} saveTitle="Save and Continue">
      <Text role="heading" style={Typography.header1}>Update Settlement Account</Text>
      <Text style={styles.text}>Edit the details below to matches your settlement account details. This is the account your money will be sent to.</Text>
      <SelectInput name="slug" label="Select Bank" options={banks && mapBanksForSelect(banks)} disabled={!banks} />
      <FormInput name="account_number" label="Account Number" inputType="textName" maxLength={255} />
      <FormInput name="account_name" label="Account Name" inputType="textName" maxLength={255} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ text: { color: Colors.textGrey, marginBottom: 8 } });
