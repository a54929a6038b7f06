import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import { useStaffActivities } from '../../api/queries';
import { readMember } from '../../logic/member';
import type { StaffActivity } from '../../types';
import { useMember } from '../useMember';
import { ActivityRow } from './ActivityRow';

const renderActivity = (activity: StaffActivity) => <ActivityRow activity={activity} />;

/** All that a member has done, or all their log-ins, the latest first. */
export function ActivityScreen({ staff, kind, title }: { staff: unknown; kind: 'activity' | 'login'; title: string }) {
  const member = useMember(staff);
  const activities = useStaffActivities(member?.id, kind);
  return (
    <Screen>
      <Header title={readMember(member).name} left />
      <View style={Layout.screen}>
        <PagedList
          name="activities"
          whose="The"
          list={activities}
          renderRow={renderActivity}
          header={
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          }
          empty={
            <View style={styles.empty}>
              <Text style={styles.text}>There is no activity for this user</Text>
            </View>
          }
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.bodyBiggerSemiBold, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center' },
});
