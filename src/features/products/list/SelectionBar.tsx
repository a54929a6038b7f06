import { StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useChosen, type Selection } from '@/components/lists/useSelection';
import type { ProductRecord } from '../types';

interface SelectionBarProps {
  selection: Selection<ProductRecord>;
  endSelection: () => void;
  showOptions: (chosen: readonly ProductRecord[]) => void;
}

/** What follows once something is chosen. */
export function SelectionBar({ selection, endSelection, showOptions }: SelectionBarProps) {
  const chosen = useChosen(selection);
  if (chosen.length === 0) return null;
  return (
    <BottomActions hasBottomInset={false}>
      <PrimaryButton title="Deselect items" mode="outlined" handlePress={endSelection} containerStyle={styles.half} />
      <PrimaryButton title="Menu" handlePress={() => showOptions(chosen)} containerStyle={styles.half} />
    </BottomActions>
  );
}

const styles = StyleSheet.create({ half: { width: '49%' } });
