import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** Says beside the rows that are there what could not be loaded. */
export const RetryLine = ({ text, retry }: { text: string; retry: () => void }) => (
  <View role="alert" style={styles.line}>
    <Icon name="wifi-off" size={18} color={Colors.textGrey} />
    <Text style={styles.text}>{text}</Text>
    <Pressable role="button" onPress={retry} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
      <Text style={styles.title}>Try again</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 16, backgroundColor: Colors.whitishGrey },
  text: { ...Typography.bodyMedium, flex: 1, paddingVertical: 8, color: Colors.textGrey },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  title: { ...Typography.bodyMediumSemiBold, color: Colors.greenDarker },
});
