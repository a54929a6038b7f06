import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DateTimeInputComponent } from '@/components/forms/DateTimeInput';
import { SelectInputComponent } from '@/components/forms/SelectInput';
import { Icon } from '@/components/icons/Icon';
import { HeadLink } from '@/components/lists/ListHead';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { getApiDateFormat, incrementDateByDays } from '@/utils/date';
import { TransactionChannelsSelectOption } from '../constants';
import type { HistoryFilter } from '../logic/historyFilter';

interface FilterPanelProps {
  filter: HistoryFilter;
  change: (part: Partial<HistoryFilter>) => void;
  apply: () => void;
  clear: () => void;
}

/** Narrows the history. What is chosen counts once it is applied, also where a message says why nothing will be found. */
export function FilterPanel({ filter: { from, to, channel }, change, apply, clear }: FilterPanelProps) {
  const [isOpen, setOpen] = useState(false);
  const day = (date: Date) => getApiDateFormat(date, 1);
  return (
    <View style={styles.panel}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={({ pressed }) => [styles.bar, pressed && styles.pressed]}>
        <Text style={styles.title}>Filter Transactions</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.primary} />
      </Pressable>
      {isOpen ? (
        <>
          <View style={styles.clear}>
            <HeadLink title="Clear filter" handlePress={clear} />
          </View>
          <View style={styles.inputs}>
            <DateTimeInputComponent
              label="Start Date"
              value={from}
              handleValueChange={(date) => change({ from: day(date) })}
              hasChevron={false}
              containerStyle={styles.date}
              textInputStyle={styles.text}
            />
            <DateTimeInputComponent
              label="End Date"
              value={to}
              minimumDate={incrementDateByDays(from, 1)}
              handleValueChange={(date) => change({ to: day(date) })}
              touched
              error={to < from ? 'End date must be after start date' : undefined}
              hasChevron={false}
              containerStyle={styles.date}
              textInputStyle={styles.text}
            />
            <SelectInputComponent
              label="Type"
              options={TransactionChannelsSelectOption}
              value={channel}
              handleSelect={(picked) => change({ channel: picked })}
              touched
              error={channel === '' ? 'Please select a channel' : undefined}
              hasChevron={false}
              containerStyle={styles.type}
              textInputStyle={styles.text}
            />
          </View>
          <PrimaryButton mode="outlined" title="Apply Filter" handlePress={apply} containerStyle={styles.apply} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.borderGrey },
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: Colors.lighterGreen,
  },
  pressed: { opacity: 0.7 },
  title: { ...Typography.bodyBigMedium, color: Colors.primary },
  clear: { alignItems: 'flex-end' },
  // A message below one of them doesn't move the others.
  inputs: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingHorizontal: 16 },
  date: { flex: 4 },
  type: { flex: 3 },
  text: { fontSize: 14 },
  apply: { width: 'auto', marginTop: 16, marginBottom: 32, marginHorizontal: 16, boxShadow: 'none' },
});
