import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { ResolveActions } from '../attention/ResolveActions';
import { shownItems } from '../logic/attention';
import { readOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';
import { OrderProductItem } from './OrderProductItem';

interface ProductsSectionProps {
  order: OrderRecord;
  /** False for an earlier version, which can only be looked at. */
  canResolve: boolean;
  isLocked: boolean;
}

/** What was sold. */
export function ProductsSection({ order, canResolve, isLocked }: ProductsSectionProps) {
  const [isOpen, setOpen] = useState(true);
  const {
    items: { length: count },
    currency_code,
  } = readOrder(order);
  if (count === 0) return null;
  return (
    <View style={styles.section}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={({ pressed }) => [styles.head, pressed && styles.pressed]}>
        <Text style={Typography.bodyBigSemiBold}>Products ({count})</Text>
        {count > 2 ? <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.textGrey} /> : null}
      </Pressable>
      {shownItems(order, isOpen).map((product, index) => (
        <OrderProductItem key={index} product={product} currency_code={currency_code} containterStyle={index > 0 && styles.separated} />
      ))}
      {canResolve ? <ResolveActions order={order} isLocked={isLocked} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 8, backgroundColor: Colors.white },
  head: { minHeight: 52, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  separated: { borderTopWidth: 1, borderTopColor: Colors.borderGrey },
});
