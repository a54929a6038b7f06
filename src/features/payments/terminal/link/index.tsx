import { FormikProvider } from 'formik';
import { useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { DialogTextAction } from '@/components/overlays/DialogTextAction';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { backToStart, navigateToRoute } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { besideKeyboard } from '@/platform/keyboard';
import { openPage } from '@/services/openPage';
import { tellProblem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { Colors, Layout, Typography } from '@/theme';
import { refreshNewTerminal } from '../../api/kept';
import { checkTerminalLinkRequest, fetchTerminals, linkTerminalRequest } from '../../api/requests';
import { terminalSubject } from '../../constants';
import { detailGrounds, DetailRows } from '../../details/DetailRows';
import { readTerminal } from '../../logic/readTerminal';
import type { TerminalLink } from '../../types';
import { PoweredBy } from '../PoweredBy';
import { TerminalAccountStatusModal } from '../TerminalAccountStatusModal';
import { trackTerminal } from '../track';

const LENGTH = 10;
const schema = object({ account_number: string().required('Account Number is required').min(LENGTH, `Must be ${LENGTH} digits`) });

/** Brings a payment terminal that the merchant has already into the shop, once its owner has confirmed that it is the right one. */
export default function LinkTerminalAccountNumber() {
  const [verificationStatus, setVerificationStatus] = useState<'warn' | 'success' | 'error'>('warn');
  const [isVisible, setVisible] = useState(false);
  const [reason, setReason] = useState('');
  const [account, setAccount] = useState<TerminalLink>();
  const show = (next: typeof verificationStatus) => {
    Keyboard.dismiss();
    setVerificationStatus(next);
    setVisible(true);
  };
  const retry = () => setVisible(false);

  const form = useRecordForm({
    valuesOf: () => ({ account_number: '' }),
    schema,
    send: checkTerminalLinkRequest,
    // Without a number there is nothing to link.
    isDone: (answer) => Boolean(readTerminal(answer.data).account_number),
    handleDone: ({ data }) => {
      setAccount(data ?? undefined);
      show('warn');
    },
    handleProblem: (problem) => {
      Keyboard.dismiss();
      if (problem.kind !== 'gone') return false;
      // What is unknown here was never there: the back end's own words say it better.
      tellProblem({ ...problem, kind: 'refused' });
      return true;
    },
    staysOpen: true,
    savesUnchanged: true,
    losesChanges: true,
  });
  const { run: proceed, isBusy } = useChange({
    subject: terminalSubject,
    send: linkTerminalRequest,
    findMade: async ({ account_number: linked }) => {
      const data = (await fetchTerminals()).map(readTerminal).find((terminal) => terminal.account_number === linked);
      return data && { data };
    },
    onlyOne: 'Your first try was saved: the terminal that you entered then is linked.',
    handleDone: (answer) => {
      if (answer?.data) setAccount(answer.data);
      show('success');
      refreshNewTerminal();
      trackTerminal('ZAVLO_LINK_TERMINAL_SUCCESS');
    },
    handleFailed: ({ fields, text }) => {
      setReason(Object.values(fields).join('\n') || text);
      show('error');
      trackTerminal('ZAVLO_LINK_TERMINAL_FAILURE');
    },
  });
  const { account_number, account_name } = readTerminal(account);
  return (
    <Screen style={styles.page}>
      <Header left />
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        <ScrollView {...besideKeyboard} contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.title}>
            Link Terminal Account Number
          </Text>
          <Text style={styles.subtitle}>Enter your Terminal account number to continue</Text>
          <View style={styles.forgotten}>
            <Text style={Typography.bodyMedium}>Forgot your terminal account number?</Text>
            <TextLink linkText=" Click here" linkStyle={styles.link} handleLinkPress={() => openPage(`${env.TERMINAL_SERVICE_URL}/login`)} />
          </View>
          <FormikProvider value={form}>
            <FormInput name="account_number" label="Terminal Account Number" inputType="number" maxLength={LENGTH} />
          </FormikProvider>
          <PrimaryButton
            title="Continue"
            handlePress={form.submit}
            loading={form.isLocked}
            disabled={form.values.account_number === ''}
            containerStyle={styles.continue}
          />
          <DialogTextAction text="Cancel" handlePress={backToStart} style={styles.cancel} />
          <View style={styles.end}>
            <PoweredBy />
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
      <TerminalAccountStatusModal
        visible={isVisible}
        status={verificationStatus}
        warnMessageTitle="Confirm Terminal Acc."
        warnMessageDescription="Kindly confirm that the terminal account details displayed belongs to you."
        handleWarnPrimaryBtnPress={retry}
        handleWarnSecondaryButtonPress={() => proceed({ account_number })}
        secondaryButtonLoading={isBusy}
        successMessageTitle="Terminal Account Linked!"
        successPrimaryBtnTitle="Continue"
        handleSuccessBtnPress={() => navigateToRoute('ZAVLO_TERMINAL', { from: 'terminal_setup' })}
        errorMessageTitle="Unable to Link Terminal"
        errorMessageDescription={reason}
        handleErrorPrimaryBtnPress={retry}
        renderInfo={() => (
          <DetailRows
            style={detailGrounds.grey}
            rows={[
              { label: 'Account number', value: account_number },
              { label: 'Account name', value: account_name },
            ]}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { flexGrow: 1, padding: 16 },
  title: { ...Typography.header1, textAlign: 'center' },
  subtitle: { color: Colors.textGrey, textAlign: 'center', marginTop: 4, marginBottom: 24 },
  forgotten: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 12,
    marginBottom: 20,
    borderRadius: 6,
    backgroundColor: Colors.greyLight,
  },
  link: { ...Typography.bodyMediumMedium, color: Colors.primary },
  continue: { marginTop: 24, marginBottom: 12 },
  cancel: { color: Colors.textGrey },
  end: { marginTop: 'auto', paddingTop: 24 },
});
