/*
 * Draws the rights of staff as a table with one row per area and one column per right. The same
 * table serves for editing and for reading: with `flip` each right is a switch, without it a given
 * right is a check mark. The table keeps no state, so a switch moves only when the parent passes
 * new `rows`.
 */
import { StyleSheet, View } from 'react-native';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { SwitchInputComponent } from '@/components/forms/SwitchInput';
import { steady } from '@/components/forms/useSteadyProps';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { flagOf } from '@/utils/answer';
import { capitalizeWord } from '@/utils/text';
import { APPMODULES } from '../constants';
import type { AppModule, AreaRights, PermissionRow } from '../types';

interface CardProps {
  /** Turns a right over; without it the table only shows them. */
  flip?: (area: AppModule, right: keyof AreaRights) => void;
  /**
   * Affects the switches only; a table without `flip` has nothing to disable.
   */
  disabled?: boolean;
  /** The areas as they are called, without a capital. */
  hasPlainTitles?: boolean;
}
/**
 * Besides the rows, all props are handed on unchanged to each card.
 */
interface PermissionTableProps extends CardProps {
  rows: readonly PermissionRow[];
}

/**
 * Pairs the key of a right with its heading. The head and the rows both walk this list, which
 * keeps their columns in the same order.
 */
const columns = [
  ['view', 'View'],
  ['manage', 'Manage'],
] as const;

/** One area, and which of its rights are given. */
function FeaturePermissionCard({ row, flip, disabled, hasPlainTitles = false }: CardProps & { row: PermissionRow }) {
  const { title, permissions, permissionDescription } = row;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={Typography.bodyMediumMedium}>{hasPlainTitles ? title : capitalizeWord(title)}</Text>
        {permissionDescription ? <Text style={styles.description}>{permissionDescription}</Text> : null}
      </View>
      {columns.map(([right, column]) => {
        const isOn = flagOf(permissions[right]);
        // Names the right for screen readers, as the heading is far from the cell: "Manage
        // orders", for example.
        const name = `${column} ${title}`;
        // The empty cell still takes its width. Without it, the "View" cell of this row would
        // slide under "Manage".
        if (title === APPMODULES.ANALYTICS && right === 'manage') return <View key={right} style={styles.cell} />;
        // A right that isn't given leaves the cell blank when the table is only read. `flip` gets
        // the area and the right but no new value, so the parent has to work that out from what it
        // holds.
        return (
          <View key={right} style={styles.cell}>
            {flip ? <SwitchInputComponent aria-label={name} value={isOn} disabled={disabled} handleValueChange={() => flip(title, right)} /> : null}
            {!flip && isOn ? (
              <View role="img" aria-label={name}>
                <Icon name="check" size={20} color={Colors.primary} />
              </View>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

/** What staff may see and change, one row per area. There is nothing to manage in the reports. */
export const PermissionTable = steady(({ rows, ...card }: PermissionTableProps) => (
  <View style={styles.card}>
    <View style={[styles.row, styles.head]}>
      <Text role="heading" style={styles.title}>
        Permissions
      </Text>
      {columns.map(([right, title]) => (
        <Text key={right} style={[styles.cell, styles.column]}>
          {title}
        </Text>
      ))}
    </View>
    {rows.map((row, index) => (
      <View key={row.title}>
        {index > 0 ? <CenteredDivider /> : null}
        <FeaturePermissionCard row={row} {...card} />
      </View>
    ))}
  </View>
));

/**
 * The head uses `row` as well, with the same side padding, and `cell` has a fixed width in both,
 * so headings stand above their columns however long a title is.
 */
const styles = StyleSheet.create({
  // As far below a field as the next field would be.
  card: { marginTop: 6, borderWidth: 1, borderColor: Colors.borderGrey, borderRadius: 8, backgroundColor: Colors.white, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingLeft: 16, paddingRight: 8, paddingVertical: 8 },
  head: { minHeight: 44, backgroundColor: Colors.greyLighter },
  title: { ...Typography.bodyBigSemiBold, flex: 1 },
  cell: { width: 64, alignItems: 'center' },
  column: { ...Typography.bodySmallMedium, color: Colors.textGrey, textAlign: 'center' },
  texts: { flex: 1, gap: 2, paddingRight: 8 },
  description: { ...Typography.bodySmall, color: Colors.textGrey },
});
