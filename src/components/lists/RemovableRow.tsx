import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Colors } from '@/theme';
import { TickRow } from './TickRow';
import { useIsAnyChosen, useIsChosen, type Selection } from './useSelection';

interface RemovableRowProps<Row extends { id: number | string }> {
  selection: Selection<Row>;
  row: Row;
  /** What a screen reader calls the item. */
  label: string;
  handleRemove: () => void;
  /** While something changes. */
  isLocked: boolean;
  /** The item can be ticked, but not removed. */
  isKept?: boolean;
  children: ReactNode;
}

/** An item that can be ticked, to remove several at once, and removed by itself while none is. `ItemsButton` removes those that are ticked. */
export function RemovableRow<Row extends { id: number | string }>({
  selection,
  row,
  label,
  handleRemove,
  isLocked,
  isKept = false,
  children,
}: RemovableRowProps<Row>) {
  const isTicked = useIsChosen(selection, row.id);
  const isAnyTicked = useIsAnyChosen(selection);
  return (
    <View style={[styles.row, isKept && styles.kept]}>
      <View style={styles.tickable}>
        <TickRow isTicked={isTicked} handlePress={() => selection.toggle(row)} disabled={isLocked}>
          {children}
        </TickRow>
      </View>
      <View style={styles.end}>
        {isAnyTicked ? null : (
          <IconButton icon="delete" label={`Remove ${label}`} color={Colors.red} handlePress={handleRemove} disabled={isLocked || isKept} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  kept: { opacity: 0.5 },
  tickable: { flex: 1 },
  // Its place stays free: the names must not move under the finger that ticks.
  end: { width: 44 },
});
