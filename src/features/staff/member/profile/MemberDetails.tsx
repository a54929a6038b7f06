import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { TagLabel } from '@/components/display/TagLabel';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { readMember } from '../../logic/member';
import type { StaffMember } from '../../types';

interface MemberDetailsProps {
  member: StaffMember;
  /** Side by side below. */
  links: { title: string; handlePress: () => void }[];
}

export function MemberDetails({ member, links }: MemberDetailsProps) {
  const { role, email } = readMember(member);
  return (
    <>
      <View style={styles.person}>
        <Avatar size={100} />
        {role ? <TagLabel text={role} color={Colors.textGrey} backgroundColor={Colors.greyLight} containerStyle={styles.role} /> : null}
        <Text style={styles.email}>{email}</Text>
      </View>
      <View style={styles.links}>
        {links.map(({ title, handlePress }) => (
          <PressableRow key={title} handlePress={handlePress} style={styles.link}>
            <Text style={styles.title}>{title}</Text>
          </PressableRow>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  person: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 24 },
  role: { alignSelf: 'center', borderRadius: 16 },
  email: { ...Typography.bodyMedium, maxWidth: '100%', color: Colors.textGrey, textAlign: 'center' },
  links: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  link: { flex: 1, minHeight: 48, justifyContent: 'center', paddingHorizontal: 8, borderWidth: 1, borderColor: Colors.borderGrey, borderRadius: 8 },
  title: { ...Typography.bodyMediumSemiBold, color: Colors.primary, textAlign: 'center' },
});
