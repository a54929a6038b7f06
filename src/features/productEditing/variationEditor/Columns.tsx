import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';

interface ColumnsProps {
  texts: readonly (string | number)[];
  style?: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/** Their shares: the longest title needs the most room, a quantity the least. */
const shares = [1, 1, 1.15, 0.65];

/** A line of the table: its titles, or the amounts of one variation below them. */
export const Columns = ({ texts, style, textStyle }: ColumnsProps) => (
  <View style={[styles.line, style]}>
    {texts.map((text, place) => (
      <Text key={place} style={[textStyle, { flex: shares[place] }]}>
        {text}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 8 } });
