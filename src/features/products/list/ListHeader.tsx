import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { CheckMark } from '@/components/forms/CheckMark';
import { areAllChosen, useChosen, type Selection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { quickTabs, type QuickTab } from '../logic/productFilters';
import type { ProductRecord } from '../types';

const Row = ({ end, children }: { end?: ReactNode; children: ReactNode }) => <View style={styles.row}><View style={styles.start}>{children}</View>{end}</View>;

const TextButton = ({ title, handlePress }: { title: string; handlePress: () => void }) => (
  <Pressable role="button" onPress={handlePress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}><Text style={styles.action}>{title}</Text></Pressable>
);

/** At most this many filters are named. */
const MOST_CHIPS = 3;

/** What the list is narrowed to. */
const Filters = ({ chips, clear }: { chips: string[]; clear: () => void }) => (
  <>
    <Text style={styles.applied}>Filters applied</Text>
    <Row end={<TextButton title="Clear Filter" handlePress={clear} />}>
      {chips.slice(0, MOST_CHIPS).map((chip) => <View key={chip} style={styles.box}><Text style={styles.chip}>{chip}</Text></View>)}
      {chips.length > MOST_CHIPS ? <Text style={styles.more}>+{chips.length - MOST_CHIPS} more</Text> : null}
    </Row>
  </>
);

const Tabs = ({ tab, select, end }: { tab: QuickTab; select: (tab: QuickTab) => void; end: ReactNode }) => (
  <View role="tablist">
    <Row end={end}>
      {quickTabs.map((one) => (
        <Pressable key={one.name} role="tab" aria-selected={one === tab} onPress={() => select(one)} style={({ pressed }) => [styles.tab, pressed && styles.pressed]}>
          <View style={[styles.box, one === tab && styles.selected]}><Text style={[styles.tabName, one === tab && styles.selectedName]}>{one.name}</Text></View>
        </Pressable>
      ))}
    </Row>
  </View>
);

interface ChoosingProps { selection: Selection<ProductRecord>; shown: ProductRecord[]; endChoosing: () => void }

function Choosing({ selection, shown, endChoosing }: ChoosingProps) {
  const { length } = useChosen(selection);
  const isAll = areAllChosen(selection, shown);
  return (
    <Row end={shown.length > 0 ? <TextButton title={length > 0 ? 'Deselect all' : 'Cancel'} handlePress={endChoosing} /> : null}>
      <Pressable role="checkbox" aria-label="Select all" aria-checked={isAll} onPress={() => selection.set(isAll ? [] : shown)} style={({ pressed }) => [styles.all, pressed && styles.pressed]}>
        <CheckMark isChecked={isAll} />
      </Pressable>
      <Text style={Typography.bodyMediumMedium}>Selected Items: {length}</Text>
    </Row>
  );
}

interface ListHeaderProps extends ChoosingProps {
  chips: string[];
  clearFilter: () => void;
  tab: QuickTab;
  setTab: (tab: QuickTab) => void;
  isChoosing: boolean;
  choose: () => void;
}

/** Stands above the products: what they are narrowed to, or what is chosen of them. */
export function ListHeader({ chips, clearFilter, tab, setTab, isChoosing, choose, ...choosing }: ListHeaderProps) {
  let content = <Tabs tab={tab} select={setTab} end={choosing.shown.length > 0 ? <TextButton title="Select" handlePress={choose} /> : null} />;
  if (chips.length > 0) content = <Filters chips={chips} clear={clearFilter} />;
  else if (isChoosing) content = <Choosing {...choosing} />;
  return <>{content}<Divider /></>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 52, paddingLeft: 16 },
  start: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingVertical: 4 },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  action: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  applied: { ...Typography.bodySmall, color: Colors.arrowGrey, paddingHorizontal: 16, paddingTop: 8 },
  box: { paddingHorizontal: 10, paddingVertical: 4, borderWidth: 1, borderRadius: 6, borderColor: Colors.grey, backgroundColor: Colors.white },
  chip: { ...Typography.bodySmallMedium, textTransform: 'capitalize' },
  more: { ...Typography.bodySmall, color: Colors.darkAsh },
  tab: { minHeight: 44, justifyContent: 'center' },
  tabName: Typography.bodyMediumMedium,
  selected: { borderColor: Colors.primary, backgroundColor: Colors.primary },
  selectedName: { color: Colors.white },
  all: { width: 44, height: 44, marginLeft: -12, alignItems: 'center', justifyContent: 'center' },
});
