import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { mayManage } from '@/features/auth/public';
import { useRecordId } from '@/navigation/core/useRecordId';
import { withoutPull } from '@/services/useWholeList';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { forgetDeletedGroup } from '../../api/kept';
import { useCustomerGroupById } from '../../api/queries';
import { listedName } from '../../logic/names';
import { readGroup } from '../../logic/readCustomer';
import type { CustomerRecord } from '../../types';
import { DeleteGroup } from './DeleteGroup';

const texts = { loading: 'Fetching customer group...', gone: 'Customer group no longer exists', failed: 'An error occured while fetching customer group' };
const renderMember = (member: CustomerRecord) => <Text style={styles.member}>{listedName(member)}</Text>;

/** A group and who belongs to it. */
export default function CustomerGroupDetails() {
  const id = useRecordId();
  const canDelete = useAppSelector(mayManage('messaging'));
  const members = useCustomerGroupById(id);
  return (
    <RecordScreen
      title="Customer Group Details"
      query={members.query}
      record={members.answers[0]?.group}
      texts={texts}
      handleGone={() => forgetDeletedGroup(id)}
    >
      {(group) => (
        <>
          <PagedList
            name="customers"
            list={withoutPull(members)}
            renderRow={renderMember}
            header={
              <>
                <View style={styles.group}>
                  <Text style={styles.label}>Group Name:</Text>
                  <Text style={Typography.bodyBiggerSemiBold}>{readGroup(group).name}</Text>
                </View>
                <Divider />
                <Text style={[styles.label, styles.customers]}>Customers:</Text>
              </>
            }
            empty={<></>}
          />
          {canDelete ? <DeleteGroup group={group} /> : null}
        </>
      )}
    </RecordScreen>
  );
}

const styles = StyleSheet.create({
  group: { padding: 16, gap: 4 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  customers: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  member: { paddingHorizontal: 16, paddingVertical: 12 },
});
