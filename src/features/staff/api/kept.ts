import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { fetchAllStaffs, setStaffs } from '../state/actions';
import type { StaffMember } from '../types';

/** The list shows a change at once and is then fetched again: until it comes, the old record would give a right back that was taken away. */
export function useKeptStaff() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const change = (of: (staff: StaffMember[]) => StaffMember[]) => {
    dispatch(setStaffs(of(store.getState().staffaccount.storeStaffs)));
    dispatch(fetchAllStaffs());
  };
  return {
    keepSaved: (saved: StaffMember) => change((staff) => staff.map((member) => (member.id === saved.id ? { ...member, ...saved } : member))),
    dropRemoved: (id: number) => change((staff) => staff.filter((member) => member.id !== id)),
  };
}
