import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface PanelProps {
  title: string;
  /** At the right end of the title's row. */
  end?: ReactNode;
  /** Between the title and what follows. */
  hasDivider?: boolean;
  children?: ReactNode;
}

/** One section of an order, as a white card. */
export const Panel = ({ title, end, hasDivider = true, children }: PanelProps) => (
  <View role="group" aria-label={title} style={styles.card}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {end}
    </View>
    {hasDivider && children ? <Divider style={styles.divider} /> : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginTop: 16,
    padding: 16,
    gap: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Typography.bodyBigSemiBold, flex: 1 },
  divider: { backgroundColor: Colors.borderGrey, height: 1 },
});
