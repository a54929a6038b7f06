import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { Text } from '@/components/text/Text';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { mayManage } from '@/features/auth/public';
import { goBack } from '@/navigation/core/navigate';
import { useLeaveWithoutRecord } from '@/navigation/core/useLeaveWithoutRecord';
import { useRecordId } from '@/navigation/core/useRecordId';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';
import { useCustomerGroupById } from '../../api/queries';
import { shownName } from '../../logic/names';
import type { CustomerRecord } from '../../types';
import { DeleteGroup } from './DeleteGroup';

const texts = { gone: 'Customer group no longer exists', failed: 'An error occured while fetching customer group' };
const renderMember = (member: CustomerRecord) => <Text style={styles.member}>{shownName(member)}</Text>;

/** A group and who belongs to it. */
export default function CustomerGroupDetails() {
  const id = useRecordId();
  const canGoBack = useNavigation().canGoBack();
  const canDelete = useAppSelector(mayManage('messaging'));
  const members = useCustomerGroupById(id);
  useLeaveWithoutRecord(members.query, texts, QUERY_KEYS.ZAVLO_CUSTOMER_GROUPS);

  const group = members.answers[0]?.group;
  return (
    <Screen>
      <Header title="Customer Group Details" left={canGoBack} handleLeftPress={() => goBack()} titleContainerStyle={styles.title} />
      <View style={Layout.screen}>
        {group ? (
          <PagedList
            name="customers"
            list={members}
            renderRow={renderMember}
            header={
              <>
                <View style={styles.group}>
                  <Text style={styles.label}>Group Name:</Text>
                  <Text style={Typography.bodyBiggerSemiBold}>{group.name}</Text>
                </View>
                <Divider />
                <Text style={[styles.label, styles.customers]}>Customers:</Text>
              </>
            }
            empty={<></>}
          />
        ) : <ActivityIndicatorInternal isVisible loadingText="Fetching customer group..." />}
      </View>
      {group && canDelete ? <DeleteGroup id={group.id} /> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { flex: 3 },
  group: { padding: 16, gap: 4 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  customers: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  member: { paddingHorizontal: 16, paddingVertical: 12 },
});
