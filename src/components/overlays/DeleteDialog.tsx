import { StyleConstants } from '@/theme';
import { CenterModal } from './CenterModal';

interface DeleteDialogProps {
  isVisible: boolean;
  title: string;
  body: string;
  buttonTitle?: string;
  handleDelete: () => unknown;
  handleDismiss: () => void;
  /** Given, the dialog stays meanwhile, and after a failure for the next try: its owner puts it away. Otherwise it goes with the press. */
  isBusy?: boolean;
}

/** Asks on a dialog of the screen's own whether something is to be deleted. */
export function DeleteDialog({ isVisible, title, body, buttonTitle = 'Yes, Delete', handleDelete, handleDismiss, isBusy }: DeleteDialogProps) {
  const confirm = () => {
    if (isBusy === undefined) handleDismiss();
    void handleDelete();
  };
  return (
    <CenterModal
      isModalVisible={isVisible}
      handleModalDismiss={handleDismiss}
      modalTitle={title}
      modalBody={body}
      modalButtonTitle={buttonTitle}
      modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
      modalButtonLoading={isBusy}
      handleModalButtonPress={confirm}
      hasSecondaryText
      secondaryText="Cancel"
      handleSecondaryTextPress={handleDismiss}
    />
  );
}
