/*
 * Shows the staff list with a search, a filter by role and a button for inviting. useStaffList
 * supplies the rows and the state of loading; search and role are kept here and narrow those rows
 * on the device, without another request. The unfiltered staff still feed the role options, the
 * empty state and FirstLaunch. The introduction waits until a load has ended without failure, so
 * neither a running request nor a lost connection passes for a store without staff.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { HeaderBand } from '@/components/headers/HeaderBand';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { HeadLink, HeadRow } from '@/components/lists/ListHead';
import { PagedList } from '@/components/lists/PagedList';
import { FilterModal } from '@/components/overlays/FilterModal';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';
import { searchStaff } from '../logic/member';
import { roleOptions, withRole } from '../logic/roles';
import type { StaffMember } from '../types';
import { EmptyList } from './EmptyList';
import { FirstLaunch } from './FirstLaunch';
import { StaffRow } from './StaffRow';
import { useStaffList } from './useStaffList';

/**
 * Outside the component, like the constants below, so that each render hands on the same
 * references.
 */
const invite = () => navigateToRoute('INVITE_STAFF');
const plus = { component: <Icon name="plus" color={Colors.primary} />, action: invite, label: 'Add Staff' };
const loadingText = { title: 'Reloading staff...', body: 'Please wait while your staffs are loaded ' };
const renderMember = (member: StaffMember) => <StaffRow member={member} />;

/** Who works for the store, and who is invited to. */
export default function AllAccountAndRoles() {
  const [search, setSearch] = useState('');
  // The label of the chosen role; an empty text means that no filter is set, and then the count
  // and the pinned header go too.
  const [role, setRole] = useState('');
  const [isChoosing, setChoosing] = useState(false);
  const isRemovalTold = useAppSelector(({ staffaccount }) => staffaccount.showStaffRemovalAlert);
  // Mounting this hook also starts a fetch, unless one is already running.
  const list = useStaffList();
  // Kept apart from the narrowed rows: a search without a match must not look like a store without
  // staff.
  const staff = list.rows;
  const rows = useMemo(() => withRole(staff, role).filter((member) => searchStaff(member, search)), [staff, role, search]);
  // Leaves the search as it is, so the rows may still be narrowed afterwards.
  const clearRole = () => setRole('');
  return (
    <Screen>
      <Header
        title="Staff Account"
        left
        rightComponents={[plus]}
        hasSearchBar
        searchBarPlaceholder="Search by staff name and email "
        searchQuery={search}
        setSearchQuery={setSearch}
        hasFilter
        filterCount={role ? 1 : 0}
        handleFilterPress={() => setChoosing(true)}
        handleFilterLongPress={clearRole}
      />
      <View style={Layout.screen}>
        <PagedList
          hasPictures
          name="staff"
          list={{ ...list, rows }}
          search={`${role} ${search}`}
          renderRow={renderMember}
          loadingText={loadingText}
          empty={<EmptyList hasStaff={staff.length > 0} add={invite} />}
          pinnedHeader={
            role ? (
              <HeadRow end={<HeadLink title="Clear Filter" handlePress={clearRole} />}>
                <Text numberOfLines={1} style={styles.role}>{`Filter:${role}`}</Text>
              </HeadRow>
            ) : undefined
          }
        />
      </View>
      <HeaderBand text={isRemovalTold ? 'Staff has been removed successfully' : undefined} />
      <FilterModal
        isModalVisible={isChoosing}
        handleModalDismiss={() => setChoosing(false)}
        modalTitle="Filter Roles"
        filterOptions={roleOptions(staff)}
        setFilterRoleByValue={setRole}
      />
      <FirstLaunch hasNoStaff={staff.length === 0 && !list.isRefreshing && !list.failed} />
    </Screen>
  );
}

/**
 * Lets a long role be cut on its one line instead of pushing at the link beside it.
 */
const styles = StyleSheet.create({ role: { ...Typography.bodyMediumMedium, flexShrink: 1 } });
