import { StyleConstants } from '@/theme';
import { CenterModal } from './CenterModal';

interface DeleteDialogProps {
  isVisible: boolean;
  title: string;
  body: string;
  handleDelete: () => unknown;
  handleDismiss: () => void;
}

/** Asks on a dialog of the screen's own whether something is to be deleted. */
export function DeleteDialog({ isVisible, title, body, handleDelete, handleDismiss }: DeleteDialogProps) {
  const confirm = () => {
    handleDismiss();
    void handleDelete();
  };
  return (
    <CenterModal
      isModalVisible={isVisible}
      handleModalDismiss={handleDismiss}
      modalTitle={title}
      modalBody={body}
      modalButtonTitle="Yes, Delete"
      modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
      handleModalButtonPress={confirm}
      hasSecondaryText
      secondaryText="Cancel"
      handleSecondaryTextPress={handleDismiss}
    />
  );
}
