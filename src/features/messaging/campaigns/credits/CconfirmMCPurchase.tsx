/*
 * Checks that the route carries a real plan, then shows its price and runs the payment for it. The
 * buy mutation drives the Pay button and the overlay, while a separate flag tells whether a
 * payment has come. Once it has, Done takes the place of Pay and Cancel, so the plan can't be paid
 * for again from here.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MessagingCredits } from '@/assets/pictures/MessagingCredits';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { Text } from '@/components/text/Text';
import { closeScreens, goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';
import { forgetPayment, useBuyMessagingCreditsMutation, useHasPaymentCome } from '../../api/creditPayment';
import { creditsText, isPlan, messagingCredits, planPrice } from '../../logic/credits';
import type { MessagingCreditPlan } from '../../types';
import { Notice } from '../Notice';

/** This screen and the choice of credits. */
const FLOW = 2;

/** Shows what is about to be bought, and begins the payment. */
export default function CconfirmMCPurchase() {
  const { plan } = useParams('CONFIRM_PURCHASE_MESSAGING_CREDIT');
  // Hooks have to run on every render, so this stands before the choice below; an empty Screen
  // fills the moment until the route is left.
  useLeaveWhen(!isPlan(plan));
  return isPlan(plan) ? <Confirmation plan={plan} /> : <Screen />;
}

/**
 * A component of its own, so that the hooks below run only with a plan that passed the check.
 */
function Confirmation({ plan }: { plan: MessagingCreditPlan }) {
  const price = planPrice(plan);
  // Read from the store on each render, so the notice below gives the balance as the store has it
  // at that time.
  const balance = messagingCredits(useAppSelector(getStoreDetails));
  const isPaid = useHasPaymentCome();
  // An effect event sees isPaid as of the latest render. A plain function caught by the effect
  // below would keep the value of the first render, and a payment that came later would not be
  // forgotten.
  const endPayment = useEffectEvent(() => {
    if (isPaid) forgetPayment();
  });
  // With no dependencies the cleanup waits for the unmount. If it also ran when isPaid changed,
  // the payment could be forgotten while its notice is still to be read.
  useEffect(() => () => endPayment(), []);
  // isBusy without isSending is the time in which the payment is looked for: the button stays in
  // its loading state and a notice says so, but the overlay is kept for isSending.
  const { run, isBusy, isSending } = useBuyMessagingCreditsMutation(plan);
  return (
    <Screen>
      <Header title="Purchase Messaging Credits" left />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.page}>
        <MessagingCredits />
        <Text role="heading" style={styles.title}>
          Amount to pay for <Text style={styles.credits}>{creditsText(plan)}</Text> Messaging Credits
        </Text>
        <View style={styles.panel}>
          <Text style={styles.label}>Amount</Text>
          <Text style={Typography.headerLarge}>{price}</Text>
        </View>
        {isPaid ? <Notice style={styles.notice}>Your payment has arrived. You now have {balance} messaging credits.</Notice> : null}
        {!isPaid && isBusy && !isSending ? <Notice style={styles.notice}>Checking whether your payment has arrived...</Notice> : null}
      </ScrollView>
      <BottomActions mainContainerStyle={styles.actions}>
        {isPaid ? (
          <PrimaryButton title="Done" handlePress={() => closeScreens(FLOW, resetToMainTabs)} />
        ) : (
          <>
            <PrimaryButton title={`Pay ${price}`} handlePress={run} loading={isBusy} />
            <PrimaryButton mode="outlined" title="Cancel" handlePress={() => goBack()} containerStyle={styles.cancel} />
          </>
        )}
      </BottomActions>
      <ActivityIndicatorInternal isVisible={isSending} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, padding: 16, paddingTop: 32 },
  title: { ...Typography.header1, textAlign: 'center' },
  credits: { ...Typography.header1, color: Colors.primary },
  panel: { alignSelf: 'stretch', alignItems: 'center', gap: 4, padding: 20, borderRadius: 8, backgroundColor: Colors.whitishGrey },
  notice: { alignSelf: 'stretch' },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  actions: { flexDirection: 'column', gap: 12 },
  cancel: { boxShadow: 'none' },
});
