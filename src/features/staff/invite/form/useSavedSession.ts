import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '@/services/feedback';
import { isChanging } from '@/services/recordChanges';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { invitationSubject } from '../../logic/names';
import { hasAnyView } from '../../logic/rights';
import { resetStaffDetailsAfterInvite } from '../../state/actions';

/** Asks, once, whether to go on with an invitation that was begun earlier. */
export function useSavedSession() {
  const { staffList, permissions } = useAppSelector(({ staffaccount }) => staffaccount);
  const ask = useEffectEvent(() => {
    // What is on its way is neither to be gone on with nor to be forgotten.
    if (isChanging(invitationSubject.key) || (staffList.length === 0 && !hasAnyView(permissions))) return;
    showAlert({
      title: 'Saved Session',
      desc: 'You have a saved session, Do you want to continue?',
      okText: 'Yes',
      showCancel: true,
      cancelText: 'No',
      cancelPress: () => {
        dispatch(resetStaffDetailsAfterInvite());
      },
    });
  });
  useEffect(() => ask(), []);
}
