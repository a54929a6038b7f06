import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** The payment methods of one tab, with what they are for. */
export const MethodGroup = ({ title, text, children }: { title: string; text: string; children: ReactNode }) => (
  <>
    <Text role="heading" style={Typography.header2}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    <Divider />
    {children}
  </>
);

const styles = StyleSheet.create({ text: { ...Typography.bodyMedium, color: Colors.textGrey, marginTop: 4, marginBottom: 16 } });
