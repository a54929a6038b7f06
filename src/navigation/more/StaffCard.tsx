/*
 * Draws a card with the avatar, the name and, where there is one, the role in a pill. Both texts
 * come from the account details in the store, so the card takes no props and is drawn again when
 * they change.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { Text } from '@/components/text/Text';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';

/** Shows members of staff their own name and role. */
export function StaffCard() {
  // The role may be absent or empty. The whole pill is then left out, since its padding and
  // background would show even without a text.
  const { name, role } = useAppSelector(getAccountDetails);
  return (
    <View style={styles.card}>
      <Avatar size={48} />
      <View style={styles.texts}>
        <Text style={Typography.bodyBigSemiBold}>{name}</Text>
        {role ? (
          <View style={styles.pill}>
            <Text style={styles.role}>{role}</Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16, marginBottom: 16, borderRadius: 12, backgroundColor: Colors.white },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  pill: { borderRadius: 12, backgroundColor: Colors.lighterGreen, paddingHorizontal: 10, paddingVertical: 2 },
  role: { ...Typography.bodySmallMedium, color: Colors.primary },
});
