import { useState } from 'react';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DeleteDialog } from '@/components/overlays/DeleteDialog';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { StyleConstants } from '@/theme';
import { useDeleteCustomerGroupById } from '../../api/queries';
import type { CustomerGroup } from '../../types';

/** Asks, deletes the group and closes its screen. */
export function DeleteGroup({ group }: { group: CustomerGroup }) {
  const [isAsking, setAsking] = useState(false);
  const [isDeleted, setDeleted] = useState(false);
  const { run, isBusy: isDeleting } = useDeleteCustomerGroupById(group, () => {
    setAsking(false);
    setDeleted(true);
  });
  useLeaveWhen(isDeleted);

  const isBusy = isDeleting || isDeleted;
  return (
    <>
      <BottomActions>
        <PrimaryButton title="Delete Group" config={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER} handlePress={() => setAsking(true)} loading={isBusy} />
      </BottomActions>
      <DeleteDialog
        isVisible={isAsking}
        title="Delete Customer Group?"
        body="Are you sure you want to delete this customer group?"
        handleDelete={run}
        handleDismiss={() => setAsking(false)}
        isBusy={isBusy}
      />
    </>
  );
}
