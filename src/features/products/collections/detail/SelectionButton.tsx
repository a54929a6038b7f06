import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useChosen, type Selection } from '@/components/lists/useSelection';
import { StyleConstants } from '@/theme';
import type { ProductRecord } from '../../types';

interface SelectionButtonProps {
  selection: Selection<ProductRecord>;
  add: () => void;
  remove: (ids: number[]) => void;
  disabled: boolean;
  loading: boolean;
}

/** Adds products, or removes those that are ticked. */
export function SelectionButton({ selection, add, remove, ...state }: SelectionButtonProps) {
  const ids = useChosen(selection).map(({ id }) => id);
  return (
    <BottomActions>
      {ids.length === 0
        ? <PrimaryButton key="add" {...state} title="Add New Item" handlePress={add} />
        : <PrimaryButton key="remove" {...state} title={`Remove Selected Item${ids.length > 1 ? 's' : ''}`} config={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER} handlePress={() => remove(ids)} />}
    </BottomActions>
  );
}
