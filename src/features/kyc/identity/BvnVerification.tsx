import { IdentityNumberStep } from './IdentityNumberStep';

/** The first check. It is over once the account's new record has come. */
export const BvnVerification = ({ handleDone, handleVerified }: { handleDone: () => unknown; handleVerified?: () => void }) => (
  <IdentityNumberStep
    kind="bvn"
    successMessageTitle="BVN Verified"
    successMessageDescription="We’ve successfully verified your Bank Verification Number (BVN)"
    handleSuccessBtnPress={handleDone}
    handleVerified={handleVerified}
  />
);
