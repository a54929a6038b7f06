import { Pressable, StyleSheet } from 'react-native';
import { CheckMark } from '@/components/forms/CheckMark';
import { Text } from '@/components/text/Text';
import { Colors } from '@/theme';
import { listedName } from '../../logic/names';
import type { CustomerRecord } from '../../types';

interface CustomerChoiceProps {
  customer: CustomerRecord;
  isChosen: boolean;
  selectCustomer: (id: number) => void;
}

/** A customer to tick, anywhere on the row. */
export const CustomerChoice = ({ customer, isChosen, selectCustomer }: CustomerChoiceProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isChosen}
    onPress={() => selectCustomer(customer.id)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <CheckMark isChecked={isChosen} />
    <Text numberOfLines={1} style={styles.name}>{listedName(customer)}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  pressed: { backgroundColor: Colors.greyLight },
  name: { flex: 1 },
});
