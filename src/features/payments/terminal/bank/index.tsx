import { ScrollView, StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getBank } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';
import { truncateText } from '@/utils/text';
import { detailGrounds, DetailRows } from '../../details/DetailRows';

/** The bank account that the terminal's payments are to reach, before the terminal is made. */
export default function SettlementAccountDetails() {
  const { bank_name, account_name = '', account_number = '' } = useAppSelector(getBank);
  return (
    <Screen>
      <Header title="Account Details" left />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.content}>
        <Text role="heading" style={Typography.header1}>
          Settlement Account Details
        </Text>
        <Text style={styles.text}>Check the details below if it matches your settlement account details. Click update details if you want to change it.</Text>
        <Text style={styles.note}>Note: You can only update your settlement account details once.</Text>
        <DetailRows
          style={[detailGrounds.grey, styles.box]}
          rows={[
            { label: 'Bank Name', value: truncateText(bank_name, 14) },
            { label: 'Account Name', value: account_name },
            { label: 'Account Number', value: account_number },
          ]}
        />
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Update Details" mode="outlined" handlePress={() => navigateToRoute('UPDATE_SETTLEMENT_ACCOUNT')} containerStyle={styles.update} />
        <PrimaryButton title="Continue" handlePress={() => navigateToRoute('ADD_WHATSAPP_NUMBERS')} containerStyle={styles.half} />
      </BottomActions>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 8 },
  text: { color: Colors.textGrey },
  note: { ...Typography.bodySmallItalic, color: Colors.green },
  box: { marginTop: 12 },
  half: { width: '49%' },
  update: { width: '49%', boxShadow: 'none' },
});
