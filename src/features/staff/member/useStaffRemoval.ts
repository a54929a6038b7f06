import { useState } from 'react';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { showAlert } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import { hasSucceeded } from '@/utils/answer';
import { countsOf } from '../api/counts';
import { forgetRemovedMember, refreshStaff } from '../api/kept';
import { deleteStaffAction } from '../api/requests';
import { memberSubject } from '../logic/names';
import { showStaffRemovalAlert } from '../state/actions';
import type { StaffMember } from '../types';

const { countDone, countFailed } = countsOf('DELETE');

/** Takes somebody's access away, once that was confirmed in a `RemoveStaffDialog`. `leave` says where that ends, if not on the screen before. */
export function useStaffRemoval(member: StaffMember, leave?: () => void) {
  const [isAsking, setAsking] = useState(false);
  const [isRemoved, setRemoved] = useState(false);
  useLeaveWhen(isRemoved, leave);
  const { run, isBusy, isSending } = useChange({
    subject: memberSubject(member),
    send: () => deleteStaffAction(member.id),
    isDeletion: true,
    isDone: hasSucceeded,
    handleDone: () => {
      countDone();
      dispatch(showStaffRemovalAlert());
      setAsking(false);
      setRemoved(true);
      return forgetRemovedMember(member.id);
    },
    handleFailed: countFailed,
    handleProblem: ({ kind, text }) => {
      if (kind !== 'told') showAlert({ title: 'An error occurred', desc: text || 'Please try again' });
      return true;
    },
    reload: refreshStaff,
  });
  return { isAsking, ask: () => setAsking(true), close: () => setAsking(false), confirm: () => run(), isBusy: isBusy || isRemoved, isSending };
}
