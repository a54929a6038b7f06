/*
 * Draws one location as a row that can be ticked. It holds no state: the tick is read from the set
 * it is given, and a press hands the toggled selection to the setter, so the row changes once the
 * parent passes the new set down.
 */
import { StyleSheet, View } from 'react-native';
import { TickRow } from '@/components/lists/TickRow';
import { Text } from '@/components/text/Text';
import type { Location } from '@/state/global/types';
import { Colors, Typography } from '@/theme';
import { checkLocationSelectionState, toggleLocationSelection } from '../logic/selectedLocations';

export interface LocationSelection {
  /** In the order in which they were chosen. */
  selectedLocations: ReadonlySet<number>;
  /**
   * Takes the whole new selection, not the one id that changed; the old set is read-only here.
   */
  setSelectedLocations: (selected: Set<number>) => void;
}

export const LocationItem = ({ location: { id, name, address }, selectedLocations, setSelectedLocations }: LocationSelection & { location: Location }) => (
  <TickRow
    isTicked={checkLocationSelectionState(selectedLocations, id)}
    handlePress={() => setSelectedLocations(toggleLocationSelection(selectedLocations, id))}
  >
    <View style={styles.texts}>
      <Text style={Typography.bodyMediumSemiBold}>{name}</Text>
      {address ? (
        <Text numberOfLines={1} style={styles.address}>
          {address}
        </Text>
      ) : null}
    </View>
  </TickRow>
);

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2, paddingVertical: 4 },
  address: { ...Typography.bodySmall, color: Colors.textGrey },
});
