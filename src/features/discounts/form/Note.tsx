import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** Says what a part of the form means. */
export const Note = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Icon name="info" size={18} color={Colors.primary} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, flex: 1 },
});
