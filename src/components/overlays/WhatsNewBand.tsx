import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface WhatsNewBandProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** The band over a hint that tells what is new on a page; the hint's `renderHeader` draws it. */
export const WhatsNewBand = ({ text, textStyle }: WhatsNewBandProps) => (
  <View style={styles.band}>
    <Text style={[styles.title, textStyle]}>What&apos;s new on this page.</Text>
    {text ? <Text style={styles.text}>{text}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 6, backgroundColor: Colors.greyLight },
  title: { ...Typography.bodySmall, color: Colors.textGrey },
  text: { ...Typography.bodySmallMedium, color: Colors.textGrey },
});
