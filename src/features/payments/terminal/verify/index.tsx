import { StatusBar } from 'expo-status-bar';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { RetryLine } from '@/components/lists/RetryLine';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { openSupport } from '@/services/supportChat';
import { Colors, Typography } from '@/theme';
import { useCheckOutTerminal } from '../../api/queries';
import { AccountDetail } from '../../details/AccountDetail';
import { detailGrounds, DetailRows } from '../../details/DetailRows';
import { readTerminal } from '../../logic/readTerminal';
import { TerminalAccountStatusModal } from '../TerminalAccountStatusModal';

/** The merchant tries whether a payment into the terminal is announced. The app can't see it: the answer decides. */
export default function VerifyWhatsappNotification() {
  const { from } = useParams('VERIFY_WHATSAPP_NOTIFICATION');
  const [isHelping, setHelping] = useState(false);
  const { data, isError, isFetching, refetch } = useCheckOutTerminal();
  const terminal = data?.data;
  const { bank_name, account_name, account_number } = readTerminal(terminal);
  const goOn = () => navigateToRoute('ZAVLO_TERMINAL', { from });
  return (
    <Screen style={styles.page}>
      <StatusBar style="dark" />
      <ScrollView contentContainerStyle={styles.content}>
        <TextLink linkText="Skip Test" handleLinkPress={goOn} containerStyle={styles.skip} />
        <View style={styles.disc}>
          <Icon name="check-circle" size={39} color={Colors.primary} />
        </View>
        <Text role="heading" style={styles.title}>
          {'Your Terminal Account \nis Activated'}
        </Text>
        <View style={[detailGrounds.grey, styles.steps]}>
          <Text style={Typography.bodyBigMedium}>Test to see if your account is working properly.</Text>
          <Step number={1} title="Send N100 or more" text={'Transfer an amount of N100 to your Zavlo \nterminal bank account details below.'}>
            {!data && isError && !isFetching ? (
              <RetryLine text="The account details could not be loaded." retry={() => void refetch()} />
            ) : (
              <AccountDetail copy data={terminal} style={styles.account} detailTextStyle={styles.green} />
            )}
          </Step>
          <Step
            number={2}
            isLast
            title="WhatsApp payment notification"
            text="Confirm that you received a whatsapp payment notification on the phone numbers you added."
          />
        </View>
      </ScrollView>
      <BottomActions mainContainerStyle={styles.question}>
        <Text style={styles.questionText}>Did you receive WhatsApp payment notification?</Text>
        <View style={styles.answers}>
          <PrimaryButton title="No" mode="outlined" handlePress={() => setHelping(true)} containerStyle={styles.no} />
          <PrimaryButton title="Yes" handlePress={goOn} containerStyle={styles.answer} />
        </View>
      </BottomActions>
      <TerminalAccountStatusModal
        visible={isHelping}
        status="warn"
        warnMessageTitle="Umm, that's rare"
        warnMessageDescription="Please ensure that you sent N100 or more to your terminal account details displayed below."
        handleWarnPrimaryBtnPress={() => setHelping(false)}
        warningsecondaryButtonTitle="Need Help? Contact Support"
        handleWarnSecondaryButtonPress={openSupport}
        warningCTATitle="Skip Test"
        makeCTAButton
        renderInfo={() => (
          <DetailRows
            style={detailGrounds.grey}
            rows={[
              { label: 'Bank name', value: bank_name },
              { label: 'Account name', value: account_name },
              { label: 'Account number', value: account_number },
            ]}
          />
        )}
      />
    </Screen>
  );
}

interface StepProps {
  number: number;
  title: string;
  text: string;
  isLast?: boolean;
  children?: ReactNode;
}

/** A line leads from one number to the next. */
const Step = ({ number, title, text, isLast = false, children }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.rail}>
      <View style={styles.number}>
        <Text style={styles.digit}>{number}</Text>
      </View>
      {isLast ? null : <View style={styles.line} />}
    </View>
    <View style={[styles.stepBody, isLast ? null : styles.notLast]}>
      <Text style={Typography.bodyBigSemiBold}>{title}</Text>
      <Text style={styles.stepText}>{text}</Text>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { padding: 16, paddingBottom: 24 },
  skip: { alignSelf: 'flex-end' },
  disc: { alignSelf: 'center', width: 92, height: 92, borderRadius: 46, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 12, marginBottom: 20 },
  steps: { gap: 16 },
  step: { flexDirection: 'row', gap: 12 },
  rail: { width: 28, alignItems: 'center' },
  number: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  digit: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  // Into the room above the next number.
  line: { flex: 1, width: 1.5, marginBottom: -16, backgroundColor: Colors.primary },
  stepBody: { flex: 1, gap: 2, paddingTop: 1 },
  notLast: { paddingBottom: 8 },
  stepText: { ...Typography.bodyMedium, color: Colors.textGrey },
  account: { marginTop: 12, padding: 12, backgroundColor: Colors.white },
  green: { color: Colors.primary },
  question: { flexDirection: 'column', gap: 12 },
  questionText: { ...Typography.bodyBigMedium, textAlign: 'center' },
  answers: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  answer: { width: '48%' },
  no: { width: '48%', boxShadow: 'none' },
});
