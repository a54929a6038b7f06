import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { RetryLine } from '@/components/lists/RetryLine';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import type { ListState } from '@/services/usePagedQuery';
import { Colors, Typography } from '@/theme';
import type { StaffActivity } from '../../types';
import { ActivityRow } from '../activity/ActivityRow';

interface LatestActivityProps {
  list: ListState<StaffActivity>;
  /** Missing for a member who has not begun yet. */
  viewAll?: () => void;
}

/** What the member did last. */
export const LatestActivity = ({ list: { rows, isLoading, failed, refresh }, viewAll }: LatestActivityProps) => (
  <View>
    <View style={styles.head}>
      <Text role="heading" style={Typography.bodyBigSemiBold}>
        Recent Activity
      </Text>
      {viewAll ? <TextLink linkText="View All" handleLinkPress={viewAll} linkStyle={styles.link} /> : null}
    </View>
    {failed && refresh ? <RetryLine text="The activities could not be loaded" retry={refresh} /> : null}
    {rows.length === 0 && !failed ? <Text style={styles.empty}>{isLoading ? 'Loading Activities...' : 'There is no activity for this user'}</Text> : null}
    {rows.map((activity) => (
      <View key={activity.id}>
        <ActivityRow activity={activity} />
        <Divider style={styles.divider} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44, paddingHorizontal: 16 },
  link: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  empty: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center', padding: 24 },
  divider: { marginHorizontal: 16 },
});
