import { useState } from 'react';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CenterModal } from '@/components/overlays/CenterModal';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { handleError } from '@/services/rest';
import { StyleConstants } from '@/theme';
import { forgetDeletedGroup } from '../../api/kept';
import { useDeleteCustomerGroupById } from '../../api/queries';

const { PRIMARY_BUTTON_CONFIG_DANGER } = StyleConstants;

/** Asks, deletes the group and closes its screen. */
export function DeleteGroup({ id }: { id: number }) {
  const [isAsking, setAsking] = useState(false);
  const { mutateAsync, isPending, isSuccess } = useDeleteCustomerGroupById(() => {
    setAsking(false);
    forgetDeletedGroup(id);
  });
  useLeaveWhen(isSuccess);

  const handleDelete = () => setAsking(true);
  const handleDismiss = () => setAsking(false);
  const handleModalButtonPress = () => mutateAsync({ id }).catch(handleError);
  const isBusy = isPending || isSuccess;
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
