import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { PressableRow } from '@/components/lists/PressableRow';
import { Tick } from '@/components/lists/TickRow';
import type { Selection } from '@/components/lists/useSelection';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors } from '@/theme';
import { readOrder, type ReadOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';
import { OrderLines } from './OrderLines';
import { ReservedFor } from './ReservedFor';

interface OrdersItemProps {
  item: OrderRecord;
  /** Given while orders are being chosen: the row can then only be ticked. */
  selection?: Selection<OrderRecord>;
  /** Missing where an order has no options, or for those who may not change orders. */
  showOptions?: (order: OrderRecord) => void;
  /** Before the order opens. */
  onSelect?: () => void;
  /** Tells how long the goods are kept for the buyer, in place of the sum and the state. */
  reservedTime?: boolean;
}

const reservationOf = ({ items, reserved_until }: ReadOrder) => [`Qty: ${items.length}`, <ReservedFor key={reserved_until} until={reserved_until} />] as const;

/** A row of every list of orders. */
export const OrdersItem = memo(({ item, selection, showOptions, onSelect, reservedTime = false }: OrdersItemProps) => {
  const order = readOrder(item);
  const { id, order_number, reserved_until } = order;
  const face = <OrderLines order={item} ends={reservedTime && reserved_until ? reservationOf(order) : undefined} />;
  if (selection) {
    return (
      <View style={styles.row}>
        <View style={styles.tick}>
          <Tick selection={selection} row={item} label={`Select order #${order_number}`} />
        </View>
        <View style={[styles.face, styles.still]}>{face}</View>
      </View>
    );
  }
  const open = () => {
    onSelect?.();
    navigateToRoute('ORDER_DETAILS', { id });
  };
  return (
    <View style={styles.row}>
      <PressableRow handlePress={open} style={[styles.face, showOptions ? styles.besideOptions : null]}>
        {face}
      </PressableRow>
      {showOptions ? (
        <IconButton endsRow icon="more" label={`Order options #${order_number}`} color={Colors.arrowGrey} handlePress={() => showOptions(item)} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: 92, flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.white },
  // The row begins below the count of those that are ticked.
  tick: { width: 56, paddingLeft: 16 },
  face: { flex: 1, height: '100%', flexDirection: 'column', alignItems: 'stretch', justifyContent: 'center', gap: 4 },
  still: { paddingLeft: 0, paddingRight: 16 },
  besideOptions: { paddingRight: 0 },
});
