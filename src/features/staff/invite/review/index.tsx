import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { useParams } from '@/navigation/core/useParams';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';
import { PermissionTable } from '../../components/PermissionTable';
import { invitationOf } from '../../logic/invitation';
import { deleteStaffBeforeInvite } from '../../state/actions';
import type { PendingStaffInvite, PermissionRow } from '../../types';
import { PersonCard } from '../PersonCard';
import { useSending } from './useSending';

const none: PermissionRow[] = [];
const viewPermissionCard = (featuresList: unknown) => (
  <View style={styles.rights}>
    <PermissionTable rows={Array.isArray(featuresList) ? featuresList : none} />
  </View>
);

/** Shows who is invited, and to what, before the invitation is sent. */
export default function ConfirmInvite() {
  const { lastStaffEmail, featuresList } = useParams('CONFIRM_INVITE');
  const { staffList, permissions } = useAppSelector(({ staffaccount }) => staffaccount);
  const [isOpen, setOpen] = useState(false);
  const { run, isBusy, problems } = useSending(staffList);
  // The form beneath still holds the last one, who is added again from there.
  const handBack = useEffectEvent(() => {
    if (lastStaffEmail) dispatch(deleteStaffBeforeInvite(lastStaffEmail));
  });
  useEffect(() => () => handBack(), []);

  const performSendInvite = () => run(invitationOf(staffList, permissions));
  const renderPotentialStaffCard = (person: PendingStaffInvite) => <PersonCard key={person.email} person={person} problem={problems[person.email]} />;
  return (
    <Screen>
      <Header title="Confirm Invite" left />
      <ScrollView style={Layout.screen}>
        <View style={styles.section}>
          <Text style={styles.label}>Role</Text>
          <Text style={Typography.bodyBigMedium}>{staffList[0]?.role_label}</Text>
        </View>
        <Text role="heading" style={styles.band}>
          STAFF
        </Text>
        <View style={styles.people}>{staffList.map(renderPotentialStaffCard)}</View>
        <PressableRow handlePress={() => setOpen(!isOpen)}>
          <Icon name={isOpen ? 'eye-off' : 'eye'} size={20} color={Colors.primary} />
          <Text style={styles.toggle}>{isOpen ? 'Hide Permissions' : 'View Permissions'}</Text>
        </PressableRow>
        {isOpen ? viewPermissionCard(featuresList) : null}
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Invite Staff" handlePress={performSendInvite} loading={isBusy} disabled={staffList.length === 0} />
      </BottomActions>
    </Screen>
  );
}

const styles = StyleSheet.create({
  section: { padding: 16, gap: 2 },
  label: { ...Typography.bodySmall, color: Colors.textGrey },
  band: { ...Typography.bodySmallMedium, color: Colors.textGrey, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: Colors.greyLight },
  people: { padding: 16, gap: 12 },
  toggle: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  rights: { paddingHorizontal: 16, paddingBottom: 16 },
});
