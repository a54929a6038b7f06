/*
 * Draws a price table from the state of a list: placeholder rows while it loads, then a heading
 * and a row for each plan. A failure adds a retry line below and leaves the rest in place, so rows
 * that are already there stay readable.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import { RetryLine } from '@/components/lists/RetryLine';
import { Text } from '@/components/text/Text';
import type { ListState } from '@/services/usePagedQuery';
import { Colors, Typography } from '@/theme';
import { planPrice } from '../../logic/credits';
import type { MessagingCreditPlan } from '../../types';

/**
 * Serves as keys for five placeholder rows. They share the row style of the real ones, at least 44
 * high, so the panel keeps about 220 of height while loading.
 */
const places = [0, 1, 2, 3, 4];

/** What each bundle of credits costs. */
export const PlanTable = ({ plans: { rows, isLoading, failed, refresh } }: { plans: ListState<MessagingCreditPlan> }) => (
  <View style={styles.panel}>
    {isLoading ? (
      <View role="status" aria-label="Loading">
        {places.map((place) => (
          <View key={place} style={styles.row}>
            <SkeletonItem width="20%" height={14} />
            <SkeletonItem width="20%" height={14} />
          </View>
        ))}
      </View>
    ) : (
      <>
        <View style={styles.row}>
          <Text style={styles.heading}>Messaging Credits</Text>
          <Text style={styles.heading}>Price</Text>
        </View>
        {rows.map((plan) => (
          <View key={plan.id} style={[styles.row, styles.plan]}>
            <Text style={styles.name}>{plan.name}</Text>
            <Text style={styles.price}>{planPrice(plan)}</Text>
          </View>
        ))}
      </>
    )}
    {failed ? <RetryLine text="The prices could not be loaded" retry={refresh} /> : null}
  </View>
);

/**
 * The hidden overflow cuts the rows to the rounded corners. A name may shrink and a price may not,
 * so a long name wraps before it can squeeze its price.
 */
const styles = StyleSheet.create({
  panel: { marginVertical: 4, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.whitishGrey },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, paddingHorizontal: 16 },
  plan: { borderTopWidth: 1, borderColor: Colors.fadedGrey },
  heading: { ...Typography.bodyMedium, color: Colors.textGrey },
  name: { ...Typography.bodyBig, flexShrink: 1 },
  price: { ...Typography.bodyBigMedium, flexShrink: 0 },
});
