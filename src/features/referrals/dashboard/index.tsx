/*
 * Shows the shop's referral standing on one screen: the balance and figures for a chosen period,
 * the code and link to pass on, and an invitation for a shop that has not joined. The shop's
 * record in the store decides which banner, header link and pop-up appear, while the chosen period
 * drives the analytics query. Joining goes through the hook, which updates that record; the screen
 * then changes over by itself, because it keeps no copy of its own of whether the shop has joined.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ReferralGift } from '@/assets/pictures/ReferralGift';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { GradientCard } from '@/components/display/GradientCard';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { PeriodMenu } from '@/features/reports/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';
import { useReferralAnalytics } from '../api/queries';
import { allTime, currentPeriodLabels } from '../logic/periods';
import { getReferralCode } from '../logic/referralCode';
import { ReferralPopUp } from '../popUp/ReferralPopUp';
import { Figures, inNaira, UNKNOWN } from './Figures';
import { HowReferralsWork } from './HowReferralsWork';
import { ShareField } from './ShareField';
import { useJoin } from './useJoin';

/** What the referral programme is and has brought, with the code and the link to pass on. */
export default function ReferralDashboard() {
  const { id, has_activated_referral, referral_link = '' } = useAppSelector(getStoreDetails);
  const code = useAppSelector(getReferralCode);
  const [period, setPeriod] = useState(allTime);
  // The period is part of the request, so choosing another one asks again: "Last month" chosen in
  // March 2025 sends 2025-02-01 and 2025-02-28, while all time has neither day.
  const { data, isFetching } = useReferralAnalytics({ from: period.from, to: period.to, store_id: id });
  // The sheet is opened through this ref, so the header link, the balance label and the banner of
  // a joined shop can all call for it without an open flag here.
  const explanation = useRef<SheetRef>(null);
  const explain = () => explanation.current?.open();

  const [isInviting, setInviting] = useState(false);
  // Pressing the join button leaves the pop-up open until the answer is in, so that the button can
  // show it is loading. After a failure the banner's button opens it again.
  const { isJoining, handleActivateReferralProgramme } = useJoin(() => setInviting(false));
  // Before the shop's record has come, nobody knows whether it has joined.
  const mayJoin = id !== undefined && !has_activated_referral;
  // Invites after half a second. The effect depends on the boolean and not on the record, so a
  // refetch that leaves it unchanged starts no new timer and doesn't reopen a pop-up the merchant
  // has put away. Leaving the screen or joining within the 500 ms clears the timer.
  useEffect(() => {
    if (!mayJoin) return undefined;
    const timer = setTimeout(() => setInviting(true), 500);
    return () => clearTimeout(timer);
  }, [mayJoin]);

  // While the record is still to come the flag is undefined, so the second banner shows then as
  // well.
  const banner = has_activated_referral
    ? {
        title: 'Refer & Earn',
        description: 'Refer a friend today and enjoy bonuses and discounts to help grow your business',
        action: 'See how it works',
        handlePress: explain,
      }
    : {
        title: 'Need support for referrals?',
        description: 'Join our community of super referrers and get resources to increase your earnings.',
        action: 'Get started',
        // Opens the pop-up at once, and is the way back to an invitation that was dismissed.
        handlePress: () => setInviting(true),
      };
  // The pop-up needs both conditions: once the record says the shop has joined it stays hidden,
  // even if the flag is still set. Without data the balance reads as UNKNOWN and not as zero. The
  // period menu is off while a request runs, so a new period can't be picked before the last
  // answer is in.
  return (
    <Screen>
      <Header
        title="Referrals"
        left
        rightComponent={has_activated_referral ? undefined : <Text style={styles.how}>How It Works</Text>}
        handleRightPress={explain}
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <GradientCard {...banner} picture={<ReferralGift width={84} height={84} />} />
        <View style={styles.balance}>
          <Pressable role="button" onPress={explain} style={({ pressed }) => [styles.balanceLabel, pressed && styles.pressed]}>
            <Text style={styles.balanceText}>Available Balance</Text>
            <Icon name="info" size={16} color={Colors.textGrey} />
          </Pressable>
          <Text numberOfLines={1} adjustsFontSizeToFit style={Typography.headerLarge}>
            {data ? inNaira(data.pending_payment) : UNKNOWN}
          </Text>
        </View>
        <View style={Layout.rowSpacedNoFlex}>
          <Text role="heading" style={Typography.bodyBigSemiBold}>
            Referrals Overview
          </Text>
          <PeriodMenu labels={currentPeriodLabels} label={period.label} select={setPeriod} disabled={isFetching} hasLeftIcon />
        </View>
        <Figures figures={data} isLoading={isFetching} />
        <ShareField label="Your Referral Code" name="referral code" value={code} />
        <ShareField label="Your Referral Link" name="referral link" value={referral_link} />
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Referral History" handlePress={() => navigateToRoute('REFERRAL_HISTORY')} />
      </BottomActions>
      <ReferralPopUp
        mode="detail"
        isModalVisible={isInviting && !has_activated_referral}
        handleModalDismiss={() => setInviting(false)}
        handleModalButtonPress={handleActivateReferralProgramme}
        primaryBtnLoading={isJoining}
      />
      <HowReferralsWork ref={explanation} />
    </Screen>
  );
}

/**
 * alignSelf keeps the balance label's touch area as wide as its contents instead of the whole
 * card, and minHeight gives it 44 points to hit. The smaller paddingTop of the card makes up for
 * that height.
 */
const styles = StyleSheet.create({
  how: { ...Typography.bodyBigMedium, color: Colors.primary },
  page: { flex: 1, backgroundColor: Colors.white },
  content: { gap: 16, padding: 16 },
  balance: { padding: 16, paddingTop: 6, borderRadius: 8, backgroundColor: Colors.lighterGreen },
  balanceLabel: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, minHeight: 44 },
  balanceText: { ...Typography.bodyMedium, color: Colors.textGrey },
  pressed: { opacity: 0.6 },
});
