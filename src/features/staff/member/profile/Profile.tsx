import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { HeaderBand } from '@/components/headers/HeaderBand';
import { Screen } from '@/components/headers/Screen';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { CenterModal } from '@/components/overlays/CenterModal';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Layout, Typography } from '@/theme';
import { useStaffActivities } from '../../api/queries';
import { readMember } from '../../logic/member';
import type { StaffMember } from '../../types';
import { RemoveStaffDialog } from '../RemoveStaffDialog';
import { useStaffRemoval } from '../useStaffRemoval';
import { LatestActivity } from './LatestActivity';
import { MemberDetails } from './MemberDetails';
import { useResending } from './useResending';

/** This many of the latest activities are shown. */
const LATEST = 35;

/** Who somebody is, what they did last, and what can be done about them. */
export function Profile({ member }: { member: StaffMember }) {
  const { name, email, isPending, orderCount } = readMember(member);
  const activities = useStaffActivities(member.id, 'activity', LATEST);
  const removal = useStaffRemoval(member);
  const resending = useResending(email);
  const params = { staff: member };
  return (
    <Screen>
      <Header title={name} left rightComponent={<Text style={styles.remove}>Remove</Text>} handleRightPress={removal.ask} />
      <ScrollView style={Layout.screen}>
        <MemberDetails
          member={member}
          links={[
            { title: 'Edit Profile', handlePress: () => navigateToRoute('EDIT_STAFF_ACCOUNT', params) },
            isPending
              ? { title: 'Resend Invite', handlePress: resending.ask }
              : { title: 'View Login Activity', handlePress: () => navigateToRoute('STAFF_LOGIN_ACTIVITY', params) },
          ]}
        />
        <View style={styles.orders}>
          <Text style={styles.ordersTitle}>Total orders recorded</Text>
          <Text style={styles.count}>{orderCount}</Text>
        </View>
        <LatestActivity list={activities} viewAll={isPending ? undefined : () => navigateToRoute('STAFF_RECENT_ACTIVITY', params)} />
      </ScrollView>
      <HeaderBand text={resending.isTold ? 'Email was resent successfuly' : undefined} />
      <ActivityIndicatorInternal isVisible={activities.isLoading} containerStyle={styles.loading} />
      <ActivityIndicatorInternal isVisible={removal.isSending || resending.isBusy} />
      <RemoveStaffDialog name={name} removal={removal} />
      <CenterModal
        isModalVisible={resending.isAsking}
        handleModalDismiss={resending.close}
        modalTitle={`Send invite to ${email}?`}
        modalBody="This staff will get a new invite link"
        modalButtonTitle="Resend Invite"
        modalButtonLoading={resending.isBusy}
        handleModalButtonPress={resending.confirm}
        hasSecondaryText
        secondaryText="Cancel"
        handleSecondaryTextPress={resending.close}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Nothing else has to wait for the activities, the way back least of all.
  loading: { pointerEvents: 'none', backgroundColor: 'transparent' },
  remove: { ...Typography.bodyBigMedium, color: Colors.red },
  orders: { margin: 16, padding: 20, gap: 4, borderRadius: 10, backgroundColor: Colors.splash },
  ordersTitle: { ...Typography.bodyMedium, color: Colors.white },
  count: { ...Typography.header1, color: Colors.white },
});
