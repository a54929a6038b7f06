/*
 * Puts a bordered card around whatever children it is given and, where there is a badge text, lays
 * it over the upper right corner. An empty text counts as no badge.
 */
import type { ReactNode } from 'react';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface TierFrameProps {
  isMarked: boolean;
  /** In the upper right corner. */
  badge?: string;
  children: ReactNode;
}

/** The card of a tier. */
export const TierFrame = ({ isMarked, badge, children }: TierFrameProps) => (
  <View style={[styles.card, isMarked && styles.marked]}>
    {children}
    {badge ? (
      <LinearGradient colors={[Colors.primaryLight, Colors.primary]} style={styles.badge}>
        <Text style={styles.badgeText}>{badge}</Text>
      </LinearGradient>
    ) : null}
  </View>
);

/**
 * `marked` changes the colour of the border but not its width, so the content doesn't shift on
 * selection. `overflow: 'hidden'` cuts the absolutely placed badge to the card's rounded corner.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 8, borderWidth: 1, borderColor: Colors.grey9, overflow: 'hidden' },
  marked: { borderColor: Colors.primary },
  badge: { position: 'absolute', top: 0, right: 0, paddingHorizontal: 12, paddingVertical: 3, borderBottomLeftRadius: 8 },
  badgeText: { ...Typography.bodySmallMedium, color: Colors.white },
});
