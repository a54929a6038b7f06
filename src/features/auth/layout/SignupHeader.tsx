/*
 * Draws a centred heading with a grey line of text beneath it. It keeps no state: both strings
 * come from the caller, and the block brings its own space below.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** What a step of the registration is about. */
export const SignupHeader = ({ title, subTitle }: { title: string; subTitle: string }) => (
  <View style={styles.block}>
    <Text role="heading" style={styles.title}>{title}</Text>
    <Text style={styles.subTitle}>{subTitle}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 4, marginBottom: 24 },
  title: { ...Typography.bodyLargeMedium, textAlign: 'center' },
  subTitle: { color: Colors.textGrey, textAlign: 'center' },
});
