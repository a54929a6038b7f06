import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { StyleConstants } from '@/theme';
import { useChosen, type Selection } from './useSelection';

interface ItemsButtonProps<Row extends { id: number | string }> {
  selection: Selection<Row>;
  add: () => void;
  remove: (chosen: readonly Row[]) => void;
  disabled: boolean;
  loading: boolean;
}

/** Stands below the items of a record: adds some, or removes those that are ticked. */
export function ItemsButton<Row extends { id: number | string }>({ selection, add, remove, ...state }: ItemsButtonProps<Row>) {
  const chosen = useChosen(selection);
  return (
    <BottomActions>
      {chosen.length === 0 ? (
        <PrimaryButton key="add" {...state} title="Add New Item" handlePress={add} />
      ) : (
        <PrimaryButton
          key="remove"
          {...state}
          title={`Remove Selected Item${chosen.length > 1 ? 's' : ''}`}
          config={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
          handlePress={() => remove(chosen)}
        />
      )}
    </BottomActions>
  );
}
