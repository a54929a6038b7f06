/*
 * Draws one activity of a staff member, with its description and date on the left and its age on
 * the right.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { getFriendlyDate } from '@/utils/date';
import { getActivityTimeReference } from '../../logic/activities';
import type { StaffActivity } from '../../types';

/**
 * The age is worked out while drawing, and memo skips that for the same object, so "3d ago"
 * doesn't advance by itself. A date that can't be read leaves the right side blank.
 */
export const ActivityRow = memo(({ activity: { description, created_at } }: { activity: StaffActivity }) => (
  <View style={styles.row}>
    <Text style={styles.text}>{`${textOf(description)} on ${getFriendlyDate(created_at)}`}</Text>
    <Text style={styles.time}>{getActivityTimeReference(created_at)}</Text>
  </View>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 14 },
  text: { ...Typography.bodyMedium, flex: 1 },
  time: { ...Typography.bodySmall, color: Colors.textGrey },
});
