import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** What invoice notes are. */
export const NoteInfo = () => (
  <View style={styles.box}>
    <Icon name="info" size={20} color={Colors.primary} />
    <Text style={styles.text}>
      This is the general note that’ll be displayed on all of your invoices. You can add multiple notes but can only use one at a time.
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 6, backgroundColor: Colors.fadedGreen },
  text: { ...Typography.bodyMedium, flex: 1 },
});
