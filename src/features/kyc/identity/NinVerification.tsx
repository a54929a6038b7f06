/*
 * Runs the shared number step for the national number and picks the success texts by the tier that
 * the owner is heading for.
 */
import { IdentityNumberStep } from './IdentityNumberStep';

/**
 * Only the number 1 selects the closing texts with "Okay". Both 2 and a missing tier give "NIN
 * Verified" with "Continue", as a further step may follow.
 */
interface NinVerificationProps {
  /** The tier that the owner has chosen: the first one ends here. */
  desired_tier?: 1 | 2;
  handleDone: () => unknown;
  handleVerified?: () => void;
}

/** The second check. */
export const NinVerification = ({ desired_tier, handleDone, handleVerified }: NinVerificationProps) => (
  <IdentityNumberStep
    kind="nin"
    {...(desired_tier === 1
      ? {
          successMessageTitle: 'Verification Successful',
          successMessageDescription: 'Your account has been successfully verified and upgraded to tier 1',
          successPrimaryBtnTitle: 'Okay',
        }
      : {
          successMessageTitle: 'NIN Verified',
          successMessageDescription: 'We’ve successfully verified your National Identification Number (NIN)',
          successPrimaryBtnTitle: 'Continue',
        })}
    handleSuccessBtnPress={handleDone}
    handleVerified={handleVerified}
  />
);
