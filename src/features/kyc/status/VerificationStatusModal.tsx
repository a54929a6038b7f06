/*
 * Shows the result of a check as an overlay, driven wholly by the status that the parent passes
 * in. On success its button runs the parent's handler; on an error the owner can try again, open
 * support or cancel. It can't close itself: the overlay goes when the parent clears the status or
 * unmounts it.
 */
import { StatusOverlay } from '@/components/results/StatusOverlay';
import { openSupport } from '@/services/supportChat';
import { useOneAtATime } from '@/utils/hooks';

export interface VerificationStatusModalProps {
  /** How the check ended; without one nothing shows. */
  status?: 'success' | 'error';
  successMessageTitle?: string;
  successMessageDescription: string;
  successPrimaryBtnTitle?: string;
  /** It doesn't hide the page: that goes with its step. */
  handleSuccessBtnPress: () => unknown;
  errorMessageDescription: string;
  /**
   * Serves both the button "Try again" and the `retry` of the cancel question.
   */
  handleErrorPrimaryBtnPress: () => void;
  /** Runs before the whole verification is given up. */
  handleCancel: () => void;
}

/** How one of the three checks ended, over the whole screen. */
export function VerificationStatusModal({
  status,
  successMessageTitle = 'Verification Successful',
  successMessageDescription,
  successPrimaryBtnTitle = 'Done',
  handleSuccessBtnPress,
  errorMessageDescription,
  handleErrorPrimaryBtnPress,
  handleCancel,
}: VerificationStatusModalProps) {
  // Has to stand before the early return, as hooks must run in the same order on each render.
  const [alone, isEnding] = useOneAtATime();
  if (status === 'success') {
    return (
      <StatusOverlay
        isVisible
        activityTitle={successMessageTitle}
        activityInformation={successMessageDescription}
        primaryButtonTitle={successPrimaryBtnTitle}
        handlePrimaryButtonPress={() => alone(async () => handleSuccessBtnPress())}
        primaryLoading={isEnding}
      />
    );
  }
  // Also reached without a status; the overlay is then rendered with `isVisible` false.
  return (
    <StatusOverlay
      isVisible={status === 'error'}
      type="error"
      activityTitle="Verification Failed"
      activityInformation={errorMessageDescription}
      primaryButtonTitle="Try again"
      handlePrimaryButtonPress={handleErrorPrimaryBtnPress}
      hasSecondaryButton
      secondaryButtonTitle="Need Help? Contact Support"
      handleSecondaryButtonPress={openSupport}
      cancel={{
        title: 'Cancel verification?',
        text: 'Don’t worry, you will continue your verification from where you stopped.',
        retry: handleErrorPrimaryBtnPress,
        handleCancel,
      }}
    />
  );
}
