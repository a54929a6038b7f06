/*
 * Draws the given locations as rows, as radio buttons or, once `selectedIds` is passed, as
 * checkboxes. It keeps no state of its own: marks and spinner follow from the ids in the props,
 * and a tap hands the whole location to `handleSelect`. A row therefore changes its look only
 * after the parent has passed new ids.
 */
import { ActivityIndicator, FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Spacer } from '@/components/display/Spacer';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import type { Location } from '@/state/global/types';
import { Colors, Typography } from '@/theme';

interface LocationListProps {
  locations: Location[];
  selectedId?: number;
  /** In its place, for a list in which several can be ticked. */
  selectedIds?: readonly number[];
  /** The one that is being switched to. */
  busyId?: number;
  /**
   * Runs on every tap, even on a row that is already chosen or busy, so the caller has to sift out
   * repeats.
   */
  handleSelect: (location: Location) => void;
}

/** The locations of a sheet, with a mark beside each chosen one. */
export const LocationList = ({ locations, selectedId, selectedIds, busyId, handleSelect }: LocationListProps) => (
  <FlatList
    role={selectedIds ? 'group' : 'radiogroup'}
    aria-label="Locations"
    data={locations}
    keyExtractor={({ id }) => String(id)}
    ItemSeparatorComponent={Gap}
    style={styles.list}
    contentContainerStyle={styles.content}
    renderItem={({ item }) => {
      // An array takes over from `selectedId` even when it is empty: with `selectedIds` [] and
      // `selectedId` 2, `includes` gives false, `??` keeps that false, and row 2 stays unmarked.
      const isSelected = selectedIds?.includes(item.id) ?? item.id === selectedId;
      const isBusy = item.id === busyId;
      return (
        <Pressable
          role={selectedIds ? 'checkbox' : 'radio'}
          aria-checked={isSelected}
          aria-busy={isBusy}
          onPress={() => handleSelect(item)}
          style={({ pressed }) => [styles.row, isSelected && styles.selected, pressed && styles.pressed]}
        >
          <Icon name={isSelected ? 'check-circle' : 'circle'} size={22} color={isSelected ? Colors.primary : Colors.grey} />
          <View style={styles.texts}>
            <Text style={Typography.bodyBigMedium}>{item.name}</Text>
            {item.address ? <Text style={styles.address}>{item.address}</Text> : null}
          </View>
          {isBusy ? <ActivityIndicator size="small" color={Colors.primary} aria-label="Switching" /> : null}
        </Pressable>
      );
    }}
  />
);

/**
 * Stands outside the list so that it stays the same component between renders; one written inline
 * would be mounted anew each time.
 */
const Gap = () => <Spacer vertical={12} />;

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  content: { paddingHorizontal: 16, paddingVertical: 4 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.grey8,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.primary, backgroundColor: Colors.greenLighter },
  pressed: { backgroundColor: Colors.greyLight },
  texts: { flex: 1 },
  address: { ...Typography.bodyMedium, color: Colors.textGrey },
});
