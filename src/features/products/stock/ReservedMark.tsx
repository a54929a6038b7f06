/*
 * Draws the letter R in a small yellow box. Screen readers get the box as one image with its
 * label, and the letter itself is hidden from them.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Fonts } from '@/theme';

/** Marks a product or a variation of which unpaid orders hold some. */
export const ReservedMark = () => (
  <View role="img" aria-label="Has reserved stock" style={styles.box}>
    <Text aria-hidden style={styles.letter}>
      R
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { width: 18, height: 18, borderRadius: 4, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.taintedYellow },
  letter: { fontFamily: Fonts.CalibreSemiBold, fontSize: 12, lineHeight: 16, color: Colors.orange },
});
