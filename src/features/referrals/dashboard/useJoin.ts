import { useState } from 'react';
import { ShowFlashMessage } from '@/services/feedback';
import { problemOf, tellProblem } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo } from '@/state/settings/actions';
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
        // Only the shop's record tells whether it has joined: also by an earlier try, whose answer was lost.
        dispatch(fetchStoreInfo());
        if (status === 'success') ShowFlashMessage({ message: 'Congrats! You’ve joined in successfully', type: 'success' });
        else tellProblem(problemOf(answer));
      }),
    );
  };
  return { isJoining, handleActivateReferralProgramme };
}
