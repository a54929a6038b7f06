import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { SelectInput } from '@/components/forms/SelectInput';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { StatusOverlay } from '@/components/results/StatusOverlay';
import { Text } from '@/components/text/Text';
import type { BankEntry } from '@/constants/banks';
import { getReachedTier } from '@/features/kyc/public';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { env } from '@/platform/env';
import { openPage } from '@/services/openPage';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { flagOf } from '@/utils/answer';
import { useBanks, useMissingAccount } from '../api/queries';
import { ACCOUNT_NUMBER_LENGTH } from './settlementAccount';
import { useBankForm } from './useBankForm';
import { VerificationCarousel } from './VerificationCarousel';

const noBanks = 'An error occurred while fetching your bank info. Please try again';
const texts = { loading: '', gone: noBanks, failed: noBanks };

/** The bank account that the shop's money is paid to. */
export default function BankInformation() {
  const banks = useBanks();
  const account = useMissingAccount();
  const query = banks.data && !account.isKnown ? account.query : banks;
  return (
    <RecordScreen title="Bank Account" query={query} record={account.isKnown ? banks.data : undefined} texts={texts} hasOwnPage>
      {(banks) => <BankForm banks={banks} />}
    </RecordScreen>
  );
}

function BankForm({ banks }: { banks: readonly BankEntry[] }) {
  const isLaunching = flagOf(useParams('BANK_INFORMATION').onboarding_completion_task);
  const mayUpgrade = useAppSelector(getReachedTier) === 1;
  const bank = useBankForm(banks, isLaunching);
  const { form, name, failure } = bank;

  const leave = () => {
    bank.closeNotice();
    goBack(resetToMainTabs);
  };
  return (
    <>
      <FormScreen title="Bank Account" form={form} hasHeaderSave={false} footer={null}>
        <View>
          <Text role="heading" style={Typography.header1}>
            Add bank account
          </Text>
          <Text style={styles.hint}>Enter your bank account detail below.</Text>
        </View>
        <SelectInput name="bank" label="Select Bank" options={bank.options} setFieldValue={(chosen) => bank.chooseBank(String(chosen))} />
        <FormInput
          name="account_number"
          label="Account Number"
          inputType="number"
          forceNumber
          maxLength={ACCOUNT_NUMBER_LENGTH}
          onChangeText={bank.typeNumber}
          hasCustomRightComponent={bank.isLooking}
          rightComponent={<ActivityIndicator color={Colors.primary} />}
          // What is missing of it shows: only the bank can be forgotten.
          error=""
        />
        {bank.lookupProblem ? (
          <Text role="alert" style={styles.problem}>
            {bank.lookupProblem}
          </Text>
        ) : null}
        {name ? (
          <View aria-live="polite" style={[styles.name, failure ? styles.wrong : null]}>
            <Text style={Typography.bodyBigMedium}>{name}</Text>
          </View>
        ) : null}
        {failure ? (
          <Text role="link" onPress={() => openPage(`mailto:${env.SUPPORT_EMAIL}`)} style={styles.problem}>
            {failure} <Text style={styles.link}>Contact Support for Help</Text>
          </Text>
        ) : null}
        <PrimaryButton title="Add Bank Account" handlePress={form.submit} loading={form.isLocked} disabled={bank.isSaveDisabled} containerStyle={styles.save} />
        {mayUpgrade ? <VerificationCarousel /> : null}
      </FormScreen>
      <StatusOverlay
        isVisible={bank.isAdded}
        activityTitle="Account Added"
        activityInformation="You’ve successfully added your settlement account to Zavlo. All settlements will be sent to this account."
        primaryButtonTitle="Okay"
        handlePrimaryButtonPress={leave}
      />
    </>
  );
}

const styles = StyleSheet.create({
  hint: { color: Colors.textGrey, marginBottom: 8 },
  name: { padding: 12, borderRadius: 4, borderWidth: 1, borderColor: Colors.primary, backgroundColor: Colors.fadedGreen },
  wrong: { borderColor: Colors.red, backgroundColor: Colors.fadedRed },
  problem: { ...Typography.bodyMedium, color: Colors.red },
  link: { ...Typography.bodyMediumMedium, color: Colors.red, textDecorationLine: 'underline' },
  save: { marginTop: 12, marginBottom: 12 },
});
