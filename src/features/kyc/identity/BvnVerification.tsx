import { reloadAccount } from '@/features/settings/public';
import { IdentityNumberStep } from './IdentityNumberStep';

/** The first check. It is over once the account's new record has come. */
export const BvnVerification = ({ handleDone = reloadAccount }: { handleDone?: () => unknown }) => (
  <IdentityNumberStep
    kind="bvn"
    successMessageTitle="BVN Verified"
    successMessageDescription="We’ve successfully verified your Bank Verification Number (BVN)"
    handleSuccessBtnPress={handleDone}
  />
);
