/*
 * Draws one referral as two lines, the title and its coloured status above the contact and the
 * date. The raw fields go through readReferral first, so the row deals with plain texts only.
 * Thanks to memo a row isn't drawn again while the list hands it the same referral object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import { readReferral } from '../logic/readReferral';
import type { Referral } from '../types';

/** Somebody whom the merchant has brought, and whether they have paid by now. */
export const ReferralHistoryItem = memo(({ referral }: { referral: Referral }) => {
  // isPending decides the colour alone: a status other than pending, even a missing one, takes the
  // primary colour.
  const { title, status, isPending, contact, date } = readReferral(referral);
  return (
    <View style={styles.row}>
      <View style={[Layout.rowSpacedNoFlex, styles.line]}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text style={[Typography.bodyMediumMedium, { color: isPending ? Colors.yellow : Colors.primary }]}>{status}</Text>
      </View>
      <View style={[Layout.rowSpacedNoFlex, styles.line]}>
        <Text style={[styles.about, styles.contact]}>{contact}</Text>
        <Text style={styles.about}>{date}</Text>
      </View>
    </View>
  );
});

/**
 * flexShrink lets a long title or contact give way, so it doesn't push the status or the date off
 * the row.
 */
const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  line: { gap: 16 },
  title: { ...Typography.bodyBigMedium, flexShrink: 1 },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
  contact: { flexShrink: 1 },
});
