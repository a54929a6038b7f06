/*
 * Shows the two tiers and opens the one that the owner taps. A tap marks the card at once; then
 * the tier either opens directly, because it is the saved one, or goes through `useTierChoice`
 * first and opens on its answer. The reached and the saved tier come from the store, and the tap
 * itself is kept in local state.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IdentityPaper } from '@/assets/pictures/IdentityPaper';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { Text } from '@/components/text/Text';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { useTierChoice } from '../api/useTierChoice';
import { openTier } from '../logic/verification';
import { getDesiredTier, getReachedTier } from '../state/selectors';
import { TierChoice } from './TierChoice';

type Tier = 1 | 2;

/** The owner chooses which tier to work towards. */
export default function KycInformation() {
  const navigation = useNavigation();
  // Tier 2 includes tier 1: at 1 the first card is done, at 2 both are, and a done card can't be
  // pressed.
  const reached = useAppSelector(getReachedTier);
  const savedTier = useAppSelector(getDesiredTier);
  const [tapped, setTapped] = useState<Tier>();
  // The tier that was answered goes before the one that was tapped, and `Number` lets it be a
  // string: "1" opens tier 1, "2" opens tier 2. With no tier in the answer, the tapped one opens.
  const { run, isBusy } = useTierChoice((answered, tier) => {
    // Whoever has gone elsewhere meanwhile stays there.
    if (navigation.isFocused()) openTier(answered === undefined ? tier : Number(answered) === 1 ? 1 : 2);
  });
  // The mark is set before anything is sent, so it shows while the request runs and stays if that
  // fails, ready for another tap.
  const choose = (tier: Tier) => {
    setTapped(tier);
    if (savedTier === tier) openTier(tier);
    else void run(tier);
  };
  // A tap outranks the saved tier: saved 2 and tapped 1 marks 1. `||` makes a saved 0 fall back to
  // tier 1 as a missing one does, which `??` would not.
  const chosen = tapped ?? (savedTier || 1);
  return (
    <Screen style={styles.page}>
      <Header left containerStyle={styles.page} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.panel}>
          <IdentityPaper width={96} height={96} />
          <Text role="heading" style={Typography.header1}>
            Identity Verification
          </Text>
        </View>
        <Text style={styles.hint}>Choose a tier to get started</Text>
        <TierChoice tier={1} isChosen={chosen === 1} isDone={reached >= 1} handlePress={() => choose(1)} />
        <TierChoice tier={2} isChosen={chosen === 2} isDone={reached === 2} handlePress={() => choose(2)} />
        <Text style={styles.note}> Verified by Third Party Providers</Text>
      </ScrollView>
      <ActivityIndicatorInternal isVisible={isBusy} />
    </Screen>
  );
}

/**
 * `flexGrow` lets short content fill the page, so that the automatic top margin of `note` can push
 * it to the bottom. The -4 under `hint` narrows the gap of 16 to 12.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { flexGrow: 1, padding: 16, gap: 16 },
  panel: { alignItems: 'center', gap: 8, padding: 20, borderRadius: 8, backgroundColor: Colors.greyLight },
  hint: { ...Typography.bodyBigMedium, marginBottom: -4 },
  note: { ...Typography.bodySmall, color: Colors.textGrey, textAlign: 'center', marginTop: 'auto', paddingVertical: 8 },
});
