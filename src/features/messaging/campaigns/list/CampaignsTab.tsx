import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { mayManage } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { CampaignListView } from './CampaignListView';

const openForm = () => navigateToRoute('CAMPAIGN');
const plus = <Icon name="plus" color={Colors.primary} />;

/** The button that begins a campaign, for the header above the tab. Campaigns cost money: only who manages messages makes them. */
export const useNewCampaign = () => useAppSelector(mayManage('messaging')) && { component: plus, action: openForm, label: 'New campaign' };

const Costs = () => (
  <View style={styles.costs}>
    <Icon name="info" size={16} color={Colors.textGrey} />
    <Text style={styles.text}>Campaign Costs: 2 credits per email and 3 credits per SMS</Text>
  </View>
);

/** The campaigns beside the messages of a shop that is connected with Instagram. */
export function CampaignsTab({ search }: { search: string }) {
  const mayCreate = useAppSelector(mayManage('messaging'));
  return (
    <CampaignListView
      search={search}
      costs={<Costs />}
      none="You haven't created a campaign"
      noMatch="No messages match your search terms"
      create={mayCreate ? { title: 'Create your first campaign', handlePress: openForm } : undefined}
    />
  );
}

const styles = StyleSheet.create({
  costs: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: Colors.whitishGrey },
  text: { ...Typography.bodySmall, flex: 1, color: Colors.textGrey },
});
