import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SalesChannelLogo } from '@/assets/pictures/salesChannels';
import { IconButton } from '@/components/buttons/IconButton';
import { OrderStatus } from '@/components/display/OrderStatus';
import { PressableRow } from '@/components/lists/PressableRow';
import { Tick } from '@/components/lists/TickRow';
import type { Selection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { getFriendlyDate } from '@/utils/date';
import { formatPrice } from '@/utils/money';
import { buyerOf } from '../logic/names';
import { readOrder, type ReadOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';
import { ReservedFor } from './ReservedFor';

interface OrdersItemProps {
  item: OrderRecord;
  /** Given while orders are being chosen: the row can then only be ticked. */
  selection?: Selection<OrderRecord>;
  /** Missing where an order has no options, or for who may not change orders. */
  showOptions?: (order: OrderRecord) => void;
  /** Before the order opens. */
  onSelect?: () => void;
  /** Tells how long the goods are kept for the buyer, in place of the sum and the state. */
  reservedTime?: boolean;
}

/** In the row's upper and lower line, at the end. */
const stateOf = ({ total, currency_code, payment_status, shipping_status }: ReadOrder) => [
  formatPrice(total, currency_code),
  <View key="state" style={styles.chips}>
    <OrderStatus dense status={payment_status} textStyle={styles.chip} />
    <OrderStatus dense status={shipping_status} textStyle={styles.chip} />
  </View>,
];
const reservationOf = ({ items, reserved_until }: ReadOrder) => [`Qty: ${items.length}`, <ReservedFor key={reserved_until} until={reserved_until} />];

/** A row of every list of orders. */
export const OrdersItem = memo(({ item, selection, showOptions, onSelect, reservedTime = false }: OrdersItemProps) => {
  const order = readOrder(item);
  const { id, order_number, origin, created_at, reserved_until } = order;
  const [above, below] = reservedTime && reserved_until ? reservationOf(order) : stateOf(order);
  const face = (
    <>
      <View style={styles.line}>
        <SalesChannelLogo origin={origin} size={20} />
        <Text numberOfLines={1} style={styles.name}>{buyerOf(item)}</Text>
        <Text numberOfLines={1} style={Typography.bodyBigMedium}>{above}</Text>
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.number}>#{order_number}</Text>
        <View style={styles.dot} />
        <Text numberOfLines={1} style={styles.date}>{getFriendlyDate(created_at)}</Text>
        <View style={styles.end}>{below}</View>
      </View>
    </>
  );
  if (selection) {
    return (
      <View style={styles.row}>
        <View style={styles.tick}><Tick selection={selection} row={item} label={`Select order #${order_number}`} /></View>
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
      <PressableRow handlePress={open} style={[styles.face, showOptions ? styles.besideOptions : null]}>{face}</PressableRow>
      {showOptions ? <IconButton icon="more" label={`Order options #${order_number}`} color={Colors.arrowGrey} handlePress={() => showOptions(item)} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: 92, flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.white },
  tick: { paddingLeft: 16 },
  face: { flex: 1, height: '100%', flexDirection: 'column', alignItems: 'stretch', justifyContent: 'center', gap: 4 },
  still: { paddingHorizontal: 16 },
  besideOptions: { paddingRight: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...Typography.bodyBigMedium, flex: 1 },
  number: { ...Typography.bodyMedium, maxWidth: '60%', flexShrink: 1, color: Colors.textGrey },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: Colors.textGrey },
  date: { ...Typography.bodyMedium, color: Colors.textGrey },
  end: { flex: 1, alignItems: 'flex-end' },
  chips: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'flex-end', gap: 4 },
  chip: { fontSize: 12, lineHeight: 16 },
});
