import { Pressable, StyleSheet } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';

/** Below the newest payments, where there are more. */
export function ViewAllTransactions() {
  const open = usePressOnce(() => navigateToRoute('ALL_TRANSACTIONS_HISTORY'));
  return (
    <>
      <CenteredDivider />
      <Pressable role="link" onPress={open} style={({ pressed }) => [styles.link, pressed && styles.pressed]}><Text style={styles.text}>View All Transactions</Text></Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyBigMedium, color: Colors.primary },
});
