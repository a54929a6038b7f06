import type { ReactNode } from 'react';
import { StatusOverlay } from '@/components/results/StatusOverlay';
import { openSupport } from '@/services/supportChat';

interface TerminalAccountStatusModalProps {
  visible: boolean;
  status: 'success' | 'error' | 'warn';
  successMessageTitle?: string;
  successPrimaryBtnTitle?: string;
  handleSuccessBtnPress?: () => void;
  errorMessageTitle?: string;
  errorMessageDescription?: string;
  /** "Try again", also for a merchant who has second thoughts about giving up, however the step ended. */
  handleErrorPrimaryBtnPress?: () => void;
  warnMessageTitle?: string;
  warnMessageDescription?: string;
  handleWarnPrimaryBtnPress?: () => void;
  warningsecondaryButtonTitle?: string;
  handleWarnSecondaryButtonPress?: () => unknown;
  secondaryButtonLoading?: boolean;
  /** Of the way out, which can be drawn as a button. */
  warningCTATitle?: string;
  makeCTAButton?: boolean;
  /** Below the texts, unless it failed. */
  renderInfo?: () => ReactNode;
  /** Before the whole set-up is given up. */
  handleCancel?: () => void;
}

/** How a step on the way to a payment terminal ended. Its owner shows and hides it. */
export function TerminalAccountStatusModal({
  visible,
  status,
  successMessageTitle,
  successPrimaryBtnTitle,
  handleSuccessBtnPress,
  errorMessageTitle,
  errorMessageDescription,
  handleErrorPrimaryBtnPress,
  warnMessageTitle,
  warnMessageDescription,
  handleWarnPrimaryBtnPress,
  warningsecondaryButtonTitle = 'Terminal account is correct. Proceed',
  handleWarnSecondaryButtonPress,
  secondaryButtonLoading,
  warningCTATitle,
  makeCTAButton,
  renderInfo,
  handleCancel,
}: TerminalAccountStatusModalProps) {
  const looks = {
    success: { activityTitle: successMessageTitle, primaryButtonTitle: successPrimaryBtnTitle, handlePrimaryButtonPress: handleSuccessBtnPress, renderInfo },
    error: {
      activityTitle: errorMessageTitle,
      activityInformation: errorMessageDescription,
      primaryButtonTitle: 'Try again',
      handlePrimaryButtonPress: handleErrorPrimaryBtnPress,
      hasSecondaryButton: true,
      secondaryButtonTitle: 'Need Help? Contact Support',
      handleSecondaryButtonPress: openSupport,
    },
    warn: {
      activityTitle: warnMessageTitle,
      activityInformation: warnMessageDescription,
      primaryButtonTitle: 'Try again',
      handlePrimaryButtonPress: handleWarnPrimaryBtnPress,
      hasSecondaryButton: true,
      secondaryButtonTitle: warningsecondaryButtonTitle,
      handleSecondaryButtonPress: handleWarnSecondaryButtonPress,
      secondaryLoading: secondaryButtonLoading,
      makeCTAButton,
      renderInfo,
    },
  };
  const cancel = {
    linkTitle: status === 'warn' ? warningCTATitle : undefined,
    title: 'Cancel Terminal Setup?',
    text: 'Don’t worry, you can start this all over again',
    retry: handleErrorPrimaryBtnPress,
    handleCancel,
  };
  return <StatusOverlay isVisible={visible} type={status} {...looks[status]} cancel={status === 'success' ? undefined : cancel} />;
}
