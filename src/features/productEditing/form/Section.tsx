/*
 * Groups form fields under a title that serves twice, as the visible heading and as the group's
 * accessible name; isPlain swaps only the heading's typography and leaves the layout alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';

/** A part of the form under its title. */
export const Section = ({ title, isPlain = false, children }: { title: string; isPlain?: boolean; children: ReactNode }) => (
  <View role="group" aria-label={title} style={styles.section}>
    <Text role="heading" style={isPlain ? Typography.bodyBig : Typography.bodyBigSemiBold}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 8 } });
