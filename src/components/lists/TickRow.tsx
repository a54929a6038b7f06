import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { CheckMark } from '@/components/forms/CheckMark';
import { Colors } from '@/theme';
import { useIsChosen, type Selection } from './useSelection';

interface TickRowProps {
  isTicked: boolean;
  handlePress: () => void;
  disabled?: boolean;
  /** After the box, from left to right. */
  children: ReactNode;
}

/** A row to tick anywhere. */
export const TickRow = ({ isTicked, handlePress, disabled = false, children }: TickRowProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isTicked}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={handlePress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && !isTicked && styles.disabled]}
  >
    <CheckMark isChecked={isTicked} />
    {children}
  </Pressable>
);

interface SelectableRowProps<Row extends { id: number | string }> {
  selection: Selection<Row>;
  row: Row;
  children: ReactNode;
}

/** A row that ticks its record: `<SelectableRow selection={selection} row={tax}><Text>{tax.name}</Text></SelectableRow>`. No other row is redrawn. */
export function SelectableRow<Row extends { id: number | string }>({ selection, row, children }: SelectableRowProps<Row>) {
  const isTicked = useIsChosen(selection, row.id);
  return (
    <TickRow isTicked={isTicked} handlePress={() => selection.toggle(row)}>
      {children}
    </TickRow>
  );
}

interface TickProps<Row extends { id: number | string }> extends Omit<SelectableRowProps<Row>, 'children'> {
  /** What the row is called. */
  label: string;
}

/** For a row of which only the box can be ticked. */
export function Tick<Row extends { id: number | string }>({ selection, row, label }: TickProps<Row>) {
  const isTicked = useIsChosen(selection, row.id);
  return (
    <Pressable
      role="checkbox"
      aria-label={label}
      aria-checked={isTicked}
      onPress={() => selection.toggle(row)}
      style={({ pressed }) => [touchArea(20), pressed && styles.disabled]}
    >
      <CheckMark isChecked={isTicked} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  pressed: { backgroundColor: Colors.greyLight },
  disabled: { opacity: 0.6 },
});
