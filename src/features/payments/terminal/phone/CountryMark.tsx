import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** A country by its two letters, where others draw its flag. */
export const CountryMark = ({ countryCode }: { countryCode: string }) => (
  <View style={styles.mark}>
    <Text style={styles.text}>{countryCode}</Text>
  </View>
);

const styles = StyleSheet.create({
  mark: { width: 28, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 4, backgroundColor: Colors.lighterGreen },
  text: { ...Typography.bodySmallSemiBold, fontSize: 12, lineHeight: 20, color: Colors.greenDarker },
});
