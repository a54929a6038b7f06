/*
 * Draws the row that ends the session; it takes no props and holds no state, and leaves what
 * follows a press to askToSignOut.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { askToSignOut } from '@/navigation/core/askToSignOut';
import { Colors, Typography } from '@/theme';

export function SignOutRow() {
  // The style is a function of the press, so the grey background lasts only while the row is held;
  // at rest the array contains false, which adds no style.
  return (
    <Pressable role="button" onPress={askToSignOut} android_ripple={{ color: Colors.grey8 }} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <Icon name="log-out" size={24} color={Colors.red} />
      <Text style={styles.text}>Sign Out</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    marginTop: 24,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  pressed: { backgroundColor: Colors.greyLight },
  text: { ...Typography.bodyBigMedium, color: Colors.red },
});
