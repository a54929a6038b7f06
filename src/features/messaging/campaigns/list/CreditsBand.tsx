/*
 * Shows the shop's messaging credits and leads to the screen for getting more. Both amounts are
 * read from the shop's details in the app's state, so the band follows when those change, and it
 * requests nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';

/** What campaigns can be paid with: the credits that were bought, those that the shop was given, and the way to more. */
export function CreditsBand() {
  // The two amounts are shown apart and are not added up: 20 bought and 50 given read as 20 and
  // "Allocated credits: 50". A missing field counts as 0, but such defaults replace undefined
  // alone; null would pass through and leave its place blank. The amounts are drawn as they come,
  // so "20" as a text looks the same as the number 20. Whoever calculates with them has to convert
  // them first.
  const { purchased_messaging_credits: bought = 0, message_credits: given = 0 } = useAppSelector(getStoreDetails);
  return (
    <View style={styles.band}>
      <View style={styles.disc}>
        <Icon name="wallet" size={20} color={Colors.white} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.label}>Messaging Credits</Text>
        <Text style={styles.count}>{bought}</Text>
        <View style={styles.pill}>
          <Icon name="gift" size={12} color={Colors.white} />
          <Text style={styles.given}>Allocated credits: {given}</Text>
        </View>
      </View>
      <PrimaryButton
        mode="outlined"
        title="Get Credits"
        handlePress={() => navigateToRoute('PURCHASE_MESSAGING_CREDIT')}
        containerStyle={styles.button}
        titleStyle={styles.buttonTitle}
      />
    </View>
  );
}

/**
 * The texts take the width that the disc and the button leave, which keeps the button at the far
 * end. The disc is round because its radius is half of its 40 points.
 */
const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, backgroundColor: Colors.primary },
  disc: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.16)' },
  texts: { flex: 1, alignItems: 'flex-start' },
  label: { ...Typography.bodyMedium, color: Colors.white },
  count: { ...Typography.header1, color: Colors.white },
  pill: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4, paddingHorizontal: 8, borderRadius: 12, backgroundColor: 'rgba(0, 0, 0, 0.24)' },
  given: { ...Typography.bodySmall, color: Colors.white },
  button: { width: 'auto', minHeight: 44, boxShadow: 'none' },
  buttonTitle: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
