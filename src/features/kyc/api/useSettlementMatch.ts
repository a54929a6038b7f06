import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppSelector } from '@/state/rootState';
import { isRecord } from '@/utils/answer';
import { getReachedTier } from '../state/selectors';
import type { SettlementAccountMatch } from '../types';
import { getKycMatchWithSettlementAccount } from './requests';

/**
 * What the back end last said of the name on the shop's bank account. It is asked at each visit, once the owner is verified. `counts` is for callers
 * to whom only some of the answers are news; it is the same function each time.
 */
export function useSettlementMatch(counts: (answer: SettlementAccountMatch) => boolean = isRecord): SettlementAccountMatch | undefined {
  const isShown = useIsFocused();
  const isVerified = useAppSelector(getReachedTier) > 0;
  const [match, setMatch] = useState<SettlementAccountMatch>();
  useEffect(() => {
    if (!isShown || !isVerified) return undefined;
    let isNewest = true;
    getKycMatchWithSettlementAccount().then(
      (answer) => {
        if (isNewest && isRecord(answer) && counts(answer)) setMatch(answer);
      },
      () => {},
    );
    return () => {
      isNewest = false;
    };
  }, [isShown, isVerified, counts]);
  return isVerified ? match : undefined;
}
