import { CenterModal } from '@/components/overlays/CenterModal';
import { StyleConstants } from '@/theme';
import type { useStaffRemoval } from './useStaffRemoval';

/** It stays open after a failure, for another try. */
export const RemoveStaffDialog = ({ name, removal: { isAsking, close, confirm, isBusy } }: { name: string; removal: ReturnType<typeof useStaffRemoval> }) => (
  <CenterModal
    isModalVisible={isAsking}
    handleModalDismiss={close}
    modalTitle={`Are you sure you want to remove ${name}?`}
    modalBody="This staff will no longer have access to your Zavlo store."
    modalButtonTitle="Remove Staff"
    modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
    modalButtonLoading={isBusy}
    handleModalButtonPress={confirm}
    hasSecondaryButton
    secondaryButtonTitle="Cancel"
    handleSecondaryButtonPress={close}
  />
);
