/*
 * Gives the texts on beta testing one look, so that the places with the wording need little
 * styling of their own. The pieces nest: a section spaces the paragraphs and points in it, and the
 * address sits inside their text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { env } from '@/platform/env';
import { Colors, Typography } from '@/theme';

/** Where testers write to. It is read, not pressed. */
export const FeedbackAddress = () => <Text style={{ color: Colors.primary }}>{env.BETA_FEEDBACK_EMAIL}</Text>;

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={Typography.bodyBigSemiBold}>
      {title}
    </Text>
    {children}
  </View>
);

/** An entry of a list, after a dot or its number. */
export const Point = ({ mark = '•', label, children }: { mark?: string; label?: string; children: ReactNode }) => (
  <View style={styles.point}>
    <Text style={styles.mark}>{mark}</Text>
    <Text style={styles.text}>
      {label ? <Text style={Typography.bodyMediumSemiBold}>{label} </Text> : null}
      {children}
    </Text>
  </View>
);

export const Paragraph = ({ children }: { children: ReactNode }) => <Text style={Typography.bodyMedium}>{children}</Text>;

/**
 * The minimum width of mark lines up the texts of entries whose marks are narrower than 14. The
 * flex on text makes a long entry wrap beside its mark instead of running out of the row.
 */
const styles = StyleSheet.create({
  section: { gap: 8, marginBottom: 24 },
  point: { flexDirection: 'row', gap: 8 },
  mark: { ...Typography.bodyMedium, minWidth: 14 },
  text: { ...Typography.bodyMedium, flex: 1 },
});
