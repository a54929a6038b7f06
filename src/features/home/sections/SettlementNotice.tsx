import { isOwner } from '@/features/auth/public';
import { useSettlementMatch } from '@/features/kyc/public';
import type { SettlementAccountMatch } from '@/features/kyc/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { flagOf, isRecord, textOf } from '@/utils/answer';
import { isOnboarded } from '../logic/status';
import { UpdateSettlementAccountHomeInfo } from './UpdateSettlementAccountHomeInfo';

const saysSomething = ({ data }: SettlementAccountMatch) => isRecord(data);

/** Warns of a bank account in another name than the owner's. */
export function SettlementNotice() {
  const isConcerned = useAppSelector((state) => isOwner(state) && isOnboarded(state));
  const match = useSettlementMatch(saysSomething);
  if (!isConcerned || !match || flagOf(match.data?.match_status)) return null;
  return (
    <UpdateSettlementAccountHomeInfo
      title="Update your bank details"
      subtitle="The name on your bank account doesn’t match your KYC details."
      onPress={() => navigateToRoute('BANK_ACCOUNT_ATTENTION', { message: textOf(match.message) })}
    />
  );
}
