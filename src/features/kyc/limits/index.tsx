/*
 * Draws the KYC tier screen: a message for the stage reached, then one card for each entry of
 * tierCards. Message, cards and buttons are all derived from the one verification stage in the
 * store, so a change there redraws them together. The card decides nothing itself: it gets a
 * finished TierCard and a press handler already bound to that card's verificationTier. The
 * provider notice is added for an owner who is still below tier 2.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TierBadge } from '@/assets/pictures/TierBadge';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Text } from '@/components/text/Text';
import { useIsOwner } from '@/features/auth/public';
import { LoadedRecord } from '@/features/settings/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';
import { ProviderNotice } from '../cards/ProviderNotice';
import { stageMessages, tierCards, type TierCard } from '../logic/tierCards';
import { reachedTier } from '../logic/verification';
import { getVerificationStage } from '../state/selectors';
import { TierFrame } from '../tiers/TierFrame';

/** As the second tier's badge, dark enough to be read. */
const GOLD = '#A86200';

/** Which tier the owner has reached, and what each of them allows. */
function SettlementLimit() {
  const stage = useAppSelector(getVerificationStage);
  const isOwner = useIsOwner();
  const upgradeBtnPress = (verificationTier: TierCard['verificationTier']) => {
    // With none of the three checks done, the owner goes through the prompt first, and the tier
    // pressed travels along so that the choice of a tier is passed over later. Once a check is
    // done the prompt is left out: with just the BVN verified, pressing tier 2 opens the
    // verification screen with 'tierTwo' at once.
    if (stage.kycLevelZero) navigateToRoute('KYC_PROMPT', { skipTierSelectionScreen: true, verificationTier });
    else navigateToRoute('KYC_VERFICATION_SCREEN', { verificationTier });
  };
  return (
    <Screen>
      <Header title="KYC Tiers" left />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.content}>
        {isOwner && reachedTier(stage) < 2 ? <ProviderNotice isFirstOnly style={styles.notice} /> : null}
        <Text style={styles.message}>{stageMessages[stage.kycStage]}</Text>
        {tierCards(stage).map((card) => (
          <Limits key={card.tier} card={card} handlePress={() => upgradeBtnPress(card.verificationTier)} />
        ))}
      </ScrollView>
    </Screen>
  );
}

/**
 * The stage is worked out from the owner's records, so the screen waits inside LoadedRecord for
 * the account.
 */
export default () => (
  <LoadedRecord of="account" title="KYC Tiers">
    <SettlementLimit />
  </LoadedRecord>
);

/**
 * A card is marked when its tier is exactly the one reached, while its button shows for tiers
 * above it. At tier 2 the first card therefore has neither mark nor button. The row labels double
 * as React keys, so they must differ from each other.
 */
const Limits = ({ card, handlePress }: { card: TierCard; handlePress: () => void }) => (
  <TierFrame isMarked={card.active} badge={card.active ? 'Current Limit' : undefined}>
    <View style={styles.title}>
      <TierBadge tier={card.tier} />
      <Text style={[Typography.bodyBiggerSemiBold, card.tier === 1 ? styles.first : styles.second]}>{card.tierTitle}</Text>
    </View>
    {[
      ['Recieving Limit', card.recievingLimit],
      ['Settlement Limit', card.settlementLimit],
      ['Bank Account', card.bankAccount],
    ].map(([label, value]) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={Typography.bodyMediumMedium}>{value}</Text>
      </View>
    ))}
    {card.showUpgradeBtn ? (
      <>
        <View style={styles.info}>
          <Text style={styles.infoText}>{card.limitInfo}</Text>
        </View>
        <PrimaryButton title={card.btnText} handlePress={handlePress} />
      </>
    ) : null}
  </TierFrame>
);

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  notice: { marginHorizontal: 0, marginBottom: 0 },
  message: { color: Colors.textGrey },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  first: { color: Colors.textGrey },
  second: { color: GOLD },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 4 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  info: { marginTop: 8, marginBottom: 12, padding: 10, borderRadius: 6, backgroundColor: Colors.greyLight },
  infoText: { ...Typography.bodySmall, color: Colors.textGrey },
});
