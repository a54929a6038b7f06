/*
 * Draws a row of tabs without keeping the selection: a tap gives its index to `select`, and the
 * underline moves once the parent passes a new `selected`. A tap on the tab that is already
 * selected is reported as well.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface UnderlinedTabsProps {
  /**
   * Each title is also the React key of its tab, so no two may be the same.
   */
  titles: readonly string[];
  /**
   * Counts from 0; an index outside `titles` marks no tab.
   */
  selected: number;
  select: (index: number) => void;
}

/** A plain row of tabs below a header, each as wide as the others. */
export const UnderlinedTabs = ({ titles, selected, select }: UnderlinedTabsProps) => (
  <View role="tablist" style={styles.row}>
    {titles.map((title, index) => {
      const isSelected = index === selected;
      return (
        <Pressable
          key={title}
          role="tab"
          aria-selected={isSelected}
          onPress={() => select(index)}
          style={({ pressed }) => [styles.tab, isSelected && styles.selected, pressed && styles.pressed]}
        >
          <Text numberOfLines={1} style={[styles.title, isSelected && styles.selectedTitle]}>
            {title}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * Each tab has a bottom border of 2, transparent until selected. Selecting changes only its
 * colour, so the titles don't jump.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.grey },
  tab: { flex: 1, minHeight: 46, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  selected: { borderBottomColor: Colors.primary },
  pressed: { opacity: 0.6 },
  title: { ...Typography.bodyBigMedium, color: Colors.arrowGrey },
  selectedTitle: { color: Colors.black },
});
