import { useState } from 'react';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CenterModal } from '@/components/overlays/CenterModal';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { StyleConstants } from '@/theme';
import { useDeleteCustomerGroupById } from '../../api/queries';

const { PRIMARY_BUTTON_CONFIG_DANGER } = StyleConstants;

/** Asks, deletes the group and closes its screen. */
export function DeleteGroup({ id }: { id: number }) {
  const [isAsking, setAsking] = useState(false);
  const [isDeleted, setDeleted] = useState(false);
  const { run, isBusy: isDeleting } = useDeleteCustomerGroupById(() => {
    setAsking(false);
    setDeleted(true);
  });
  useLeaveWhen(isDeleted);

  const handleDelete = () => setAsking(true);
  const handleDismiss = () => setAsking(false);
  const handleModalButtonPress = () => run(id);
  const isBusy = isDeleting || isDeleted;
  return (
    <>
      <BottomActions>
        <PrimaryButton title="Delete Group" config={PRIMARY_BUTTON_CONFIG_DANGER} handlePress={handleDelete} loading={isBusy} />
      </BottomActions>
      <CenterModal
        isModalVisible={isAsking}
        handleModalDismiss={handleDismiss}
        modalTitle="Delete Customer Group?"
        modalBody="Are you sure you want to delete this customer group?"
        modalButtonTitle="Yes, Delete"
        modalButtonConfig={PRIMARY_BUTTON_CONFIG_DANGER}
        modalButtonLoading={isBusy}
        handleModalButtonPress={handleModalButtonPress}
        hasSecondaryText
        secondaryText="Cancel"
        handleSecondaryTextPress={handleDismiss}
      />
    </>
  );
}
