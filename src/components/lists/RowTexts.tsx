import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

export interface RowTextsProps {
  title: string;
  /** At the end of the title's line, such as a price: it is never cut. */
  value?: string;
  /** Below, in grey. */
  text?: string;
  /** As many lines as the text may take. */
  lines?: number;
  /** Stands at the end of the text. */
  mark?: ReactNode;
  isSmall?: boolean;
}

/** What a row tells of its record: `<RowTexts title={tax.name} value="7.5%" text={tax.description} />`. */
export const RowTexts = ({ title, value, text, lines = 1, mark, isSmall = false }: RowTextsProps) => (
  <View style={styles.texts}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={[isSmall ? Typography.bodyMediumMedium : Typography.bodyBigMedium, styles.first]}>
        {title}
      </Text>
      {value ? <Text style={isSmall ? Typography.bodyMediumMedium : Typography.bodyBigMedium}>{value}</Text> : null}
    </View>
    {text || mark ? (
      <View style={styles.line}>
        <Text numberOfLines={lines} style={[isSmall ? Typography.bodySmall : Typography.bodyMedium, styles.first, styles.grey]}>
          {text}
        </Text>
        {mark}
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  first: { flex: 1 },
  grey: { color: Colors.textGrey },
});
