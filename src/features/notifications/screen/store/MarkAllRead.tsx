/*
 * Shows the button that marks all notifications read by one request and then has the list fetched
 * again. The button changes nothing in the store itself: it goes away when the refreshed list
 * holds no unread ones.
 */
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { useOneAtATime } from '@/utils/hooks';
import { readAllNotificationsRequest } from '../../api/requests';

/** A failure leaves them unread, as can be seen. */
export function MarkAllRead({ refresh }: { refresh: () => void }) {
  // Presses made while a request runs are dropped, and the same hook tells when to show the
  // spinner.
  const [alone, animating] = useOneAtATime();
  const markAllNotificationsAsRead = () =>
    alone(async () => {
      // A rejected request is turned into false, the value that also stands for a refusal, so one
      // check covers both and the press handler doesn't reject.
      const answer = await readAllNotificationsRequest().catch(() => false);
      if (answer !== false) refresh();
    });
  return (
    <Pressable role="button" aria-busy={animating} onPress={markAllNotificationsAsRead} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
      <Text style={styles.text}>Mark all as read </Text>
      {animating ? <ActivityIndicator size="small" color={Colors.primary} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', minHeight: 44, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
