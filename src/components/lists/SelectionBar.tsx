import { StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useChosen, type Selection } from './useSelection';

interface SelectionBarProps<Row extends { id: number | string }> {
  selection: Selection<Row>;
  cancelTitle: string;
  endSelection: () => void;
  /** What can be done with the chosen ones. */
  showOptions: (chosen: readonly Row[]) => void;
}

/** Stands below a list of a tab as soon as one of its rows is chosen. */
export function SelectionBar<Row extends { id: number | string }>({ selection, cancelTitle, endSelection, showOptions }: SelectionBarProps<Row>) {
  const chosen = useChosen(selection);
  if (chosen.length === 0) return null;
  return (
    <BottomActions hasBottomInset={false}>
      <PrimaryButton title={cancelTitle} mode="outlined" handlePress={endSelection} containerStyle={styles.half} />
      <PrimaryButton title="Menu" handlePress={() => showOptions(chosen)} containerStyle={styles.half} />
    </BottomActions>
  );
}

const styles = StyleSheet.create({ half: { width: '49%' } });
