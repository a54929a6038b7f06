import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getKycMatchWithSettlementAccount, getVerificationStage, isTierOneDone } from '@/features/kyc/public';
import { useAppSelector } from '@/state/rootState';
import { flagOf, isRecord, textOf } from '@/utils/answer';
import { isOnboarded, isOwner } from '../logic/status';

/** Whether the shop is paid out to an account in another name than the owner's, with what the back end says of it. Asked at each visit. */
export function useSettlementMismatch(): { message: string } | undefined {
  const isFocused = useIsFocused();
  const isVerified = useAppSelector((state) => isTierOneDone(getVerificationStage(state)));
  const isConcerned = useAppSelector((state) => isOwner(state) && isOnboarded(state));
  const [match, setMatch] = useState<{ state: boolean; message: string }>();

  useEffect(() => {
    if (!isFocused || !isVerified) return undefined;
    let isNewest = true;
    getKycMatchWithSettlementAccount().then((answer) => {
      if (isNewest && isRecord(answer?.data)) setMatch({ state: flagOf(answer.data.match_status), message: textOf(answer.message) });
    }, () => {});
    return () => { isNewest = false; };
  }, [isFocused, isVerified]);

  return isVerified && isConcerned && match?.state === false ? match : undefined;
}
