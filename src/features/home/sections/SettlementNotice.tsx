import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { getKycMatchWithSettlementAccount, getVerificationStage, isTierOneDone } from '@/features/kyc/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { flagOf, isRecord, textOf } from '@/utils/answer';
import { isOnboarded, isOwner } from '../logic/status';
import { UpdateSettlementAccountHomeInfo } from './UpdateSettlementAccountHomeInfo';

/** Warns of a bank account in another name than the owner's. The back end is asked at each visit. */
export function SettlementNotice() {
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

  if (!isVerified || !isConcerned || match?.state !== false) return null;
  return (
    <UpdateSettlementAccountHomeInfo
      title="Update your bank details"
      subtitle="The name on your bank account doesn’t match your KYC details."
      onPress={() => navigateToRoute(ROUTES.BANK_ACCOUNT_ATTENTION, { message: match.message })}
    />
  );
}
