import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '@/services/feedback';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { hasAnyView } from '../../logic/rights';
import { resetStaffDetailsAfterInvite } from '../../state/actions';

/** Asks, once, whether to go on with an invitation that was begun earlier. */
export function useSavedSession() {
  const { staffList, permissions } = useAppSelector(({ staffaccount }) => staffaccount);
  const ask = useEffectEvent(() => {
    if (staffList.length === 0 && !hasAnyView(permissions)) return;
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
