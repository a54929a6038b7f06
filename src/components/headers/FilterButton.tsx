/*
 * Draws the filter glyph as one pressable area and hands taps and long presses to two optional
 * handlers. It keeps no state: the count comes from the parent, and the spoken name, the default
 * glyph's colour and the badge follow from it, so they change together.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { mediumImpact } from '@/platform/haptics';
import { Colors, Fonts } from '@/theme';

export interface FilterProps {
  filterCount?: number;
  handleFilterPress?: () => void;
  handleFilterLongPress?: () => void;
  isFilterDisabled?: boolean;
  /** Draws something else in place of the glyph. */
  renderFilterIcon?: (filterCount: number) => ReactNode;
}

/** Opens a list's filters; its badge tells how many are set. */
export function FilterButton({ filterCount = 0, handleFilterPress, handleFilterLongPress, isFilterDisabled = false, renderFilterIcon }: FilterProps) {
  // The haptic feedback comes even when no handler was passed, and only after the handler has
  // returned.
  const longPress = () => {
    handleFilterLongPress?.();
    mediumImpact();
  };
  // A null or undefined result of renderFilterIcon falls back to the glyph.
  return (
    <Pressable
      role="button"
      aria-label={filterCount === 0 ? 'Filter' : `Filter, ${filterCount} active`}
      aria-disabled={isFilterDisabled}
      disabled={isFilterDisabled}
      onPress={() => handleFilterPress?.()}
      onLongPress={longPress}
      style={({ pressed }) => [styles.area, pressed && styles.pressed]}
    >
      {renderFilterIcon?.(filterCount) ?? <Icon name="filter" color={filterCount === 0 ? Colors.grey : Colors.primary} />}
      {filterCount === 0 ? null : (
        <View style={styles.badge}>
          <Text style={styles.count}>{filterCount}</Text>
        </View>
      )}
    </Pressable>
  );
}

/** The area that takes the taps reaches this far beyond the glyph. */
const REACH = 10;

/**
 * The negative margin takes back what the padding adds, so neighbours don't move. The badge sits
 * 10 - 4 = 6 from the area's top and right edges, 4 beyond the corner of the content.
 */
const styles = StyleSheet.create({
  area: { padding: REACH, margin: -REACH },
  pressed: { opacity: 0.5 },
  badge: {
    position: 'absolute',
    top: REACH - 4,
    right: REACH - 4,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.red,
  },
  count: { fontFamily: Fonts.CalibreSemiBold, fontSize: 10, lineHeight: 14, color: Colors.white },
});
