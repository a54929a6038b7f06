/*
 * Fills the place of an empty referral list with a picture, a sentence and two buttons that share
 * the shop's link and code. Both values come from the store, so the caller only tells whether a
 * filter is on, which changes the sentence and nothing else.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyReferrals } from '@/assets/pictures/EmptyReferrals';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { shareWebsiteLink } from '@/features/home/public';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { getReferralCode } from '../logic/referralCode';

/** Offers what brings the first ones. */
export function ReferralEmptyList({ isfiltering = false }: { isfiltering?: boolean }) {
  // While the record has no link its button is disabled, so there is no sharing of nothing.
  const link = useAppSelector((state) => getStoreDetails(state).referral_link ?? '');
  // The selector writes it in capitals, so "ada5x" in the record is shared as "ADA5X", just as the
  // dashboard shows it.
  const code = useAppSelector(getReferralCode);
  return (
    <View style={styles.column}>
      <EmptyReferrals width={96} height={96} />
      <Text style={styles.text}>{isfiltering ? 'No referral matching your filter' : 'You haven’t referred anyone yet'}</Text>
      <PrimaryButton title="Share Your Referral Link" disabled={!link} handlePress={() => shareWebsiteLink(link)} containerStyle={styles.button} />
      <PrimaryButton
        title="Share Your Referral Code"
        mode="outlined"
        disabled={!code}
        handlePress={() => shareWebsiteLink(code)}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 24 },
  text: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center', marginBottom: 12 },
  button: { width: '90%' },
});
