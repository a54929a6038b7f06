import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import { TagLabel } from '@/components/display/TagLabel';
import { TabHeader } from '@/components/headers/TabHeader';
import { Note } from '@/components/text/Note';
import { Text } from '@/components/text/Text';
import { useIsOwner } from '@/features/auth/public';
import { getDesiredTier, getReachedTier, getVerificationStage, KycVerificationCard, openVerification, ProviderNotice } from '@/features/kyc/public';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails, getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { formatMoney } from '@/utils/money';
import { readSummary } from '../logic/readSettlement';

const tabs = [{ title: 'Transaction History' }, { title: 'Settlements' }];

interface MoneyOverviewProps {
  tab: number;
  setTab: (tab: number) => void;
  isLoading: boolean;
}

/** Above both lists: how much there is, and what is still to verify before it can be paid out. */
export function MoneyOverview({ tab, setTab, isLoading }: MoneyOverviewProps) {
  const summary = useAppSelector(({ transactions }) => transactions.transactionSummary);
  const currency = useAppSelector(getStoreDetails).currency || 'NGN';
  if (!summary && !isLoading) return null;
  const { pending, online, offline } = readSummary(summary);
  return (
    <View style={styles.overview}>
      <Verification />
      {summary ? (
        <>
          <View style={styles.pending}>
            <Text style={styles.pendingTitle}>Pending Settlement</Text>
            <Text numberOfLines={1} style={styles.pendingSum}>
              {formatMoney(pending, currency)}
            </Text>
          </View>
          <Note>All pending settlements are paid into your account within 24 hours.</Note>
          <View style={styles.totals}>
            <Total title="Total Online Transactions" sum={formatMoney(online, currency)} />
            <Total title="Total Offline Transactions" sum={formatMoney(offline, currency)} />
          </View>
          <TabHeader tabEntries={tabs} currentTabIndex={tab} handleTabChange={setTab} containerStyle={styles.tabs} />
        </>
      ) : (
        <Awaited />
      )}
    </View>
  );
}

/** The most that half of a narrow phone holds at full size. */
const LONGEST = 16;

const Total = ({ title, sum }: { title: string; sum: string }) => (
  <View style={styles.total}>
    <Text numberOfLines={1} style={styles.totalTitle}>
      {title}
    </Text>
    <Text numberOfLines={1} style={[styles.totalSum, { fontSize: styles.totalSum.fontSize * Math.min(1, LONGEST / sum.length) }]}>
      {sum}
    </Text>
  </View>
);

/** Only the owner can verify who they are. */
function Verification() {
  const isLoaded = useAppSelector((state) => Boolean(getAccountDetails(state).id && getStoreDetails(state).id));
  const isOwner = useIsOwner();
  const stage = useAppSelector(getVerificationStage);
  const tier = useAppSelector(getReachedTier);
  const desiredTier = useAppSelector(getDesiredTier);
  if (!isOwner) return null;
  const isComplete = tier === 2;
  const verify = () => openVerification(stage, desiredTier);
  return (
    <>
      {isComplete ? null : <ProviderNotice style={styles.notice} />}
      {isLoaded ? (
        tier > 0 ? (
          <View style={styles.level}>
            <Text style={Typography.bodyBigMedium}>Account Level</Text>
            <TagLabel dense text={`Tier ${tier}`} color={Colors.primary} containerStyle={styles.tier} />
            {isComplete ? null : (
              <PrimaryButton title="Upgrade to Tier 2" handlePress={verify} containerStyle={styles.upgrade} titleStyle={styles.upgradeTitle} />
            )}
          </View>
        ) : (
          <KycVerificationCard headerText={stage.kycTitle} description={stage.kycDescription} onpress={verify} cardStyle={styles.card} />
        )
      ) : null}
    </>
  );
}

/** As high as what comes in its place: the payments below would move from under the finger. */
const Awaited = () => (
  <>
    <SkeletonItem width="100%" height={148} />
    <View style={styles.totals}>
      <SkeletonItem width="49%" height={70} />
      <SkeletonItem width="49%" height={70} />
    </View>
    <SkeletonItem width="100%" height={46} />
  </>
);

const styles = StyleSheet.create({
  overview: { paddingHorizontal: 16, paddingTop: 16, gap: 12 },
  notice: { marginHorizontal: 0, marginBottom: 0 },
  card: { marginBottom: 0 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  tier: { alignSelf: 'center' },
  upgrade: { width: 'auto', marginLeft: 'auto', boxShadow: 'none' },
  upgradeTitle: { ...Typography.bodyMediumSemiBold, color: Colors.white },
  pending: { alignItems: 'center', gap: 4, padding: 20, borderRadius: 8, backgroundColor: Colors.primary },
  pendingTitle: { ...Typography.bodyMediumMedium, color: Colors.white },
  pendingSum: { ...Typography.header, color: Colors.white },
  totals: { flexDirection: 'row', justifyContent: 'space-between' },
  total: { width: '49%', gap: 4, paddingVertical: 12, paddingHorizontal: 10, borderRadius: 8, borderWidth: 1, borderColor: Colors.borderGrey },
  totalTitle: { ...Typography.bodySmall, color: Colors.textGrey },
  totalSum: Typography.bodyBigSemiBold,
  tabs: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: Colors.white },
});
