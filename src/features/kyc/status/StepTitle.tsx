/*
 * Renders a step's heading and its explanation, centred one above the other with a gap of 4.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** What a step of the verification asks for. */
export const StepTitle = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.box}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The title's alignment comes after the spread, so it wins over one that `header1` might carry.
 */
const styles = StyleSheet.create({
  box: { gap: 4 },
  title: { ...Typography.header1, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center' },
});
