/*
 * Draws one member of staff as a pressable row with name, address and role, and a tag while the
 * invitation is pending. What is shown comes from readMember, which evens out gaps in the record,
 * while the profile screen is handed the record itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { TagLabel } from '@/components/display/TagLabel';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { readMember } from '../logic/member';
import type { StaffMember } from '../types';

const pending = { text: '#BB8300', ground: '#FFE298' };

/**
 * memo compares the member by reference: a new object draws the row again, but one that was
 * changed in place would go on showing its old values.
 */
export const StaffRow = memo(({ member }: { member: StaffMember }) => {
  // A missing role comes back as an empty text, so its tag is left out. The status counts in any
  // letter case, as in "PENDING".
  const { name, email, role, isPending } = readMember(member);
  return (
    <PressableRow handlePress={() => navigateToRoute('STAFF_PROFILE', { staff: member })} style={isPending && styles.pending}>
      <Avatar size={36} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {isPending ? <TagLabel text="Pending" color={pending.text} backgroundColor={pending.ground} dense containerStyle={styles.pill} /> : null}
        </View>
        <Text numberOfLines={1} style={styles.email}>
          {email}
        </Text>
      </View>
      {role ? (
        <View style={styles.role}>
          <TagLabel text={role} color={Colors.textGrey} backgroundColor={Colors.greyLight} dense containerStyle={styles.pill} />
        </View>
      ) : null}
    </PressableRow>
  );
});

/**
 * The name may shrink and the pill may not, so a long name is cut before the "Pending" tag is. The
 * role gets at most 32% of the row.
 */
const styles = StyleSheet.create({
  pending: { opacity: 0.7 },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...Typography.bodyBigMedium, flexShrink: 1 },
  email: { ...Typography.bodySmall, color: Colors.textGrey },
  pill: { borderRadius: 10, flexShrink: 0 },
  role: { maxWidth: '32%' },
});
