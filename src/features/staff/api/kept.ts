import { dispatch } from '@/state/dispatch';
import { reload } from '@/state/reload';
import { fetchAllStaffs, removeStaff, setChangedStaff, unqueueInvited } from '../state/actions';
import type { InvitationRequest, StaffMember } from '../types';

export const refreshStaff = () => reload(fetchAllStaffs());

/** The list shows a change at once and is then fetched again: until it comes, the old record would give a right back that was taken away. */
export function keepSavedMember(saved: StaffMember) {
  dispatch(setChangedStaff(saved));
  void refreshStaff();
}

export function forgetRemovedMember(id: number) {
  dispatch(removeStaff(id));
  return refreshStaff();
}

export function forgetInvited({ staff }: InvitationRequest) {
  dispatch(unqueueInvited(staff.map(({ email }) => email)));
  return refreshStaff();
}
