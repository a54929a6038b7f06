/*
 * Presents the terminal, its benefits and its charges, and decides on "Continue" where the
 * merchant goes. With a reached tier above 0 the account question opens on top of the page;
 * otherwise the verification opens, with this page noted as the place to come back to. That note
 * lives in the global state and is wiped whenever this page gains focus, so it holds only from the
 * press until the return.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Terminal } from '@/assets/pictures/Terminal';
import { IconButton } from '@/components/buttons/IconButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Divider } from '@/components/display/Divider';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { getReachedTier } from '@/features/kyc/public';
import { LoadedRecord } from '@/features/settings/public';
import { goBack, navigateToRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { SetRedirectKycTo } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { TerminalTransactionCharges } from '../TerminalTransactionCharges';
import { trackTerminal } from '../track';
import { AccountQuestion } from './AccountQuestion';

/**
 * The title is also the React key of its block, so no two entries may share one.
 */
const benefits = [
  {
    title: 'Staff can confirm payment via whatsapp',
    text: 'You can add up to 5 people to receive payment alerts on WhatsApp and but only you can see your account balance',
  },
  { title: 'Eliminates fraudulent bank transfers', text: 'You can receive payments in 30 seconds and get notified instantly for confirmation.' },
  { title: 'Business bank account', text: 'Zavlo terminal gives you an account number in your business name.' },
  { title: 'Fast Settlement', text: 'Payments are settled into your primary bank account in less than 24 hours.' },
];

/** What a payment terminal is good for and what it costs. Only an owner who is verified goes on from here. */
function WhatIsZavloTerminal() {
  // Tier 0 counts as not verified; tier 1 is enough. It is read from the store on each change, so
  // a merchant who returns verified gets the question at the next press.
  const isVerified = useAppSelector(getReachedTier) > 0;
  const [isAsking, setAsking] = useState(false);
  // Counted once per mount, unlike the focus effect below, which runs again on each return to the
  // page.
  useEffect(() => trackTerminal('ZAVLO_TERMINAL_BENEIFITS'), []);
  // A verification that is begun elsewhere must not end here.
  useFocusEffect(
    useCallback(() => {
      // The callback must stay the same between renders: useFocusEffect runs again when it changes
      // on a focused page, and could then wipe a redirect that goOn has just set.
      dispatch(SetRedirectKycTo(null));
    }, []),
  );

  const goOn = () => {
    if (isVerified) {
      setAsking(true);
      return;
    }
    // The redirect names this very page. Returning here clears it again through the focus effect,
    // and the merchant presses "Continue" once more to reach the question.
    navigateToRoute('KYC_PROMPT');
    dispatch(SetRedirectKycTo('WHAT_IS_ZAVLO_TERMINAL'));
  };
  return (
    <Screen style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.close}>
          <IconButton icon="close" label="Close" color={Colors.black} handlePress={() => goBack(resetToMainTabs)} />
        </View>
        <View style={styles.picture}>
          <Terminal width={181} height={100} />
        </View>
        <Text role="heading" style={styles.title}>
          What is Zavlo Terminal
        </Text>
        <Text style={styles.text}>Zavlo terminal is a product by Zavlo that allows you to confirm payments instantly.</Text>
        {benefits.map((benefit) => (
          <View key={benefit.title} style={styles.benefit}>
            <Divider />
            <View style={styles.benefitTitle}>
              <Icon name="check-circle" size={18} color={Colors.primary} />
              <Text style={styles.benefitName}>{benefit.title}</Text>
            </View>
            <Text style={styles.benefitText}>{benefit.text}</Text>
          </View>
        ))}
        <TerminalTransactionCharges />
        <PrimaryButton title="Continue" handlePress={goOn} containerStyle={styles.continue} />
      </ScrollView>
      <AccountQuestion isVisible={isAsking} hide={() => setAsking(false)} />
    </Screen>
  );
}

/**
 * The wrapper has to stand outside the page: WhatIsZavloTerminal reads the tier as it renders, so
 * a LoadedRecord within its own markup would come too late for that.
 */
export default () => (
  <LoadedRecord of="account">
    <WhatIsZavloTerminal />
  </LoadedRecord>
);

/**
 * The 26 before a benefit's text is the icon's 18 plus the gap of 8, which lines the text up with
 * its title. Change them together.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
  close: { alignSelf: 'flex-end', marginRight: -12 },
  picture: { alignSelf: 'center', borderRadius: 12, overflow: 'hidden' },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 16 },
  text: { color: Colors.textGrey, textAlign: 'center', marginTop: 4, marginBottom: 16 },
  benefit: { gap: 6, paddingBottom: 14 },
  benefitTitle: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  benefitName: { ...Typography.bodyBigSemiBold, flex: 1 },
  benefitText: { ...Typography.bodyMedium, color: Colors.textGrey, paddingLeft: 26 },
  continue: { marginTop: 24 },
});
