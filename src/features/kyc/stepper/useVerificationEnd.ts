import { useEffect, useEffectEvent, useState } from 'react';
import { backToStart, endAt, replaceRoute } from '@/navigation/core/navigate';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { getRedirectKycTo } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { hasSettlementAccount } from '@/state/settings/selectors';
import { flagOf, textOf } from '@/utils/answer';
import { useOneAtATime } from '@/utils/hooks';
import { getKycMatchWithSettlementAccount } from '../api/requests';
import type { SettlementAccountMatch } from '../types';

/**
 * Where the verification leads once a tier is reached: to the screen that sent the owner here, or home; or to the shop's bank account where
 * that is in another name. It belongs to the page and not to its last step, which goes as soon as the new record has come.
 */
export function useVerificationEnd() {
  const hasAccount = useAppSelector(hasSettlementAccount);
  const redirect = useAppSelector(getRedirectKycTo);
  const [alone, isAsking] = useOneAtATime();
  const [end, setEnd] = useState<{ mismatch?: SettlementAccountMatch }>();
  const seenEnd = useWhenShown(end);
  const redirectOrNot = () => (redirect ? endAt(redirect) : backToStart());
  const leave = useEffectEvent((mismatch?: SettlementAccountMatch) => {
    if (mismatch) replaceRoute('BANK_ACCOUNT_ATTENTION', { message: textOf(mismatch.message) || undefined });
    else redirectOrNot();
  });
  useEffect(() => {
    if (seenEnd) leave(seenEnd.mismatch);
  }, [seenEnd]);

  const endWith = (mismatch?: SettlementAccountMatch) => setEnd((known) => known ?? { mismatch });
  /** `reload` loads the record that the last check has changed. When the account can't be compared, all stays; it can be tried again. */
  const finish = (reload: () => unknown) =>
    alone(async () => {
      void reload();
      if (!hasAccount) return endWith();
      const match = await getKycMatchWithSettlementAccount().catch(() => undefined);
      if (match) endWith(flagOf(match.data?.match_status) ? undefined : match);
    });
  return { finish, isEnding: isAsking || end !== undefined };
}
