import { useState } from 'react';
import { ShowFlashMessage } from '@/services/feedback';
import { problemOf, tellProblem } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo, updateStoreInfo } from '@/state/settings/actions';
import { activateRefferalProgramme } from '../state/actions';

/** Has the shop join the programme; `handleEnd` runs whatever came of it. */
export function useJoin(handleEnd: () => void) {
  const [isJoining, setJoining] = useState(false);
  const handleActivateReferralProgramme = () => {
    setJoining(true);
    dispatch(
      activateRefferalProgramme({}, (status, answer) => {
        setJoining(false);
        handleEnd();
        if (status === 'success') {
          dispatch(updateStoreInfo({ has_activated_referral: true }));
          ShowFlashMessage({ message: 'Congrats! You’ve joined in successfully', type: 'success' });
        }
        // The shop's record tells it, too: it may have joined by an earlier try, whose answer was lost.
        dispatch(fetchStoreInfo());
        if (status !== 'success') tellProblem(problemOf(answer));
      }),
    );
  };
  return { isJoining, handleActivateReferralProgramme };
}
