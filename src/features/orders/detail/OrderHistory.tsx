import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/buttons/CustomButton';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { editTimeOf } from '../logic/history';
import { readOrder } from '../logic/readOrder';
import type { OrderHistoryEntry, OrderRecord } from '../types';

interface OrderHistoryProps {
  /** As it is now: it knows all its earlier versions. */
  order: OrderRecord;
  /** The version that is shown; none for the latest. */
  selectedHistory: OrderHistoryEntry | undefined;
  onHistorySelected: (entry?: OrderHistoryEntry) => void;
}

/** Picks an earlier version of an order to look at, and leads back to the latest. */
export function OrderHistory({ order, selectedHistory, onHistorySelected }: OrderHistoryProps) {
  const sheet = useRef<SheetRef>(null);
  const choose = (entry: OrderHistoryEntry) => {
    onHistorySelected(entry);
    sheet.current?.close();
  };
  return (
    <View style={styles.bar}>
      <Pressable role="button" onPress={() => sheet.current?.open()} style={({ pressed }) => [styles.field, pressed && styles.pressed]}>
        <Icon name="clock" size={18} color={Colors.textGrey} />
        <Text numberOfLines={1} style={styles.chosen}>
          {selectedHistory ? editTimeOf(selectedHistory) : 'Order Edit History'}
        </Text>
        <Icon name="chevron-down" size={18} color={Colors.textGrey} />
      </Pressable>
      {selectedHistory ? <CustomButton text="View Latest Order" variant="primary" onPress={() => onHistorySelected()} textStyle={styles.latest} /> : null}
      <BottomModal ref={sheet} title="Order History" hasCustomHeight customHeight={1 / 1.15} hasFooter={false}>
        <Text style={styles.about}>The dates below are dates and timestamps of when the order details was edited.</Text>
        <View style={styles.entries}>
          {readOrder(order).order_history.map((entry, index) => {
            const isSelected = entry.created_at === selectedHistory?.created_at;
            return (
              <PressableRow key={index} leadsOn handlePress={() => choose(entry)} style={[styles.entry, isSelected && styles.selected]}>
                <Text style={[styles.time, isSelected && styles.selectedTime]}>{editTimeOf(entry)}</Text>
              </PressableRow>
            );
          })}
        </View>
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: Colors.white },
  field: { flex: 1, height: 45, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, borderRadius: 8, backgroundColor: Colors.greyLight },
  pressed: { opacity: 0.6 },
  chosen: { ...Typography.bodyMedium, flex: 1 },
  latest: { fontSize: 13 },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
  entries: { gap: 8, marginTop: 16 },
  entry: { minHeight: 52, borderRadius: 8, borderWidth: 1, borderColor: Colors.borderGrey },
  selected: { borderColor: Colors.primary },
  time: { ...Typography.bodyMedium, flex: 1 },
  selectedTime: { color: Colors.primary },
});
