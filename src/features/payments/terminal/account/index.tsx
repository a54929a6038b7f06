/*
 * Shows the terminal's account in one of two forms, chosen by the route's `from`. After the set-up
 * it congratulates, hides the menu and ends with the buttons of the last step; otherwise it has a
 * heading, the menu and perhaps a "Test" button. RecordScreen takes the query and hands the record
 * to the function inside, which draws the rest. The charges are in a sheet that the hint below the
 * account opens.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { TerminalSign } from '@/assets/pictures/TerminalSign';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Divider } from '@/components/display/Divider';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { backToStart, navigateToRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Typography } from '@/theme';
import { useCheckOutTerminal, useTransactions } from '../../api/queries';
import { AccountDetail } from '../../details/AccountDetail';
import { readTerminal } from '../../logic/readTerminal';
import type { TerminalAccount } from '../../types';
import { PoweredBy } from '../PoweredBy';
import { TerminalTransactionCharges } from '../TerminalTransactionCharges';
import { BottomFromTerminalSetup } from './BottomFromTerminalSetup';
import { TerminalMenu } from './TerminalMenu';

const failed = 'An error occured while fetching Terminals';
/**
 * A missing record and a failed request read the same to the merchant.
 */
const texts = { loading: 'Fetching Terminal', gone: failed, failed };
/**
 * Stands in for the record when the server answers without a terminal. Being an object, it still
 * counts as a record, and its fields are simply absent.
 */
const nothing: Partial<TerminalAccount> = {};

/** The shop's payment terminal: at the end of its set-up, and whenever the merchant looks it up. */
export default function ZavloTerminal() {
  // Only the exact value 'terminal_setup' counts; 'payment_method' or no value at all gives the
  // page that is looked up.
  const isSetUp = useParams('ZAVLO_TERMINAL').from === 'terminal_setup';
  const query = useCheckOutTerminal();
  // Asked for only to learn whether the terminal has had a payment; the rows themselves are not
  // shown here.
  const payments = useTransactions({ channel: 'TERMINAL' });
  // Opened by the hint and closed by "Okay". The sheet lies beside the scroll view, so it does not
  // scroll with the page.
  const charges = useRef<SheetRef>(null);
  // The test is offered once the terminal's answer is there, outside the set-up, and while no
  // payment is listed. A single row is enough to take it away.
  const canTest = query.data !== undefined && !isSetUp && payments.rows.length === 0;
  // After the set-up, going back would lead into steps that are done, so both ways out go to the
  // start. Otherwise undefined leaves the choice to RecordScreen.
  const leave = isSetUp ? backToStart : undefined;
  // The record is undefined until the query has answered, and after that always an object: the
  // terminal, or `nothing` where the answer holds null. Pulling down asks again for the terminal,
  // not for its payments.
  return (
    <RecordScreen
      title="Zavlo Terminal"
      query={query}
      // A shop without a terminal gets an answer, too.
      record={query.data && (query.data.data ?? nothing)}
      texts={texts}
      leave={leave}
      handleLeftPress={leave}
      rightComponent={canTest ? <Text style={styles.test}>Test</Text> : undefined}
      handleRightPress={() => navigateToRoute('VERIFY_WHATSAPP_NOTIFICATION', { from: 'payment_method' })}
    >
      {(terminal) => (
        <>
          <ScrollView
            refreshControl={<PullToRefresh refreshing={query.isRefetching} onRefresh={() => void query.refetch()} />}
            contentContainerStyle={styles.content}
          >
            <View style={styles.head}>
              <TerminalSign width={72} height={72} />
              {isSetUp ? (
                <>
                  <Text role="heading" style={styles.awesome}>
                    Awesome !
                  </Text>
                  <Text style={styles.text}>You can now start using your account to receive payments from your customers</Text>
                </>
              ) : (
                <Text role="heading" style={styles.title}>
                  Terminal Account Details
                </Text>
              )}
            </View>
            <AccountDetail
              copy
              data={terminal}
              bottom={
                <Pressable role="button" onPress={() => charges.current?.open()} style={({ pressed }) => [styles.charges, pressed && styles.pressed]}>
                  <Text style={styles.hint}>
                    Use this account number to receive payments from your customers in-store <Text style={styles.link}>View transaction charges</Text>
                  </Text>
                </Pressable>
              }
            />
            <Divider style={styles.divider} />
            {isSetUp ? null : <TerminalMenu banner={readTerminal(terminal).banner} />}
            <View style={styles.end}>
              <PoweredBy />
            </View>
          </ScrollView>
          {isSetUp ? <BottomFromTerminalSetup /> : null}
          <Sheet ref={charges} label="Transaction Charges">
            <View style={styles.sheet}>
              <TerminalTransactionCharges />
              <PrimaryButton title="Okay" handlePress={() => charges.current?.close()} />
            </View>
          </Sheet>
        </>
      )}
    </RecordScreen>
  );
}

/**
 * flexGrow lets short content fill the screen, and the auto margin of `end` then pushes the last
 * line to the bottom. Longer content grows past the screen and scrolls.
 */
const styles = StyleSheet.create({
  test: { ...Typography.bodyBigMedium, color: Colors.primary },
  content: { flexGrow: 1, padding: 16 },
  head: { alignItems: 'center', gap: 4, paddingTop: 8 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 8 },
  awesome: { ...Typography.header, fontSize: 32, lineHeight: 38, textAlign: 'center', marginTop: 8 },
  text: { color: Colors.textGrey, textAlign: 'center' },
  charges: { marginTop: 16 },
  pressed: { opacity: 0.6 },
  hint: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center' },
  link: { ...Typography.bodyMediumMedium, color: Colors.primary },
  divider: { marginTop: 20 },
  end: { marginTop: 'auto' },
  sheet: { gap: 20, padding: 16, paddingBottom: 32 },
});
