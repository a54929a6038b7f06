import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { shownItems, unsuppliedItems, type ResolveAction } from '../logic/attention';
import { readOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';
import { ActionButtons } from './ActionButtons';
import { OrderProductItem } from './OrderProductItem';

interface ProductsSectionProps {
  order: OrderRecord;
  /** Asks how to resolve what the stock does not cover; missing for who may not. */
  resolve?: (action: ResolveAction) => void;
  isLocked: boolean;
}

/** What was sold. */
export function ProductsSection({ order, resolve, isLocked }: ProductsSectionProps) {
  const [isOpen, setOpen] = useState(true);
  const { items: { length: count }, currency_code } = readOrder(order);
  if (count === 0) return null;
  const mustResolve = resolve !== undefined && unsuppliedItems(order).length > 0;
  return (
    <View style={styles.section}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={({ pressed }) => [styles.head, pressed && styles.pressed]}>
        <Text style={Typography.bodyBigSemiBold}>Products ({count})</Text>
        {count > 2 ? <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.textGrey} /> : null}
      </Pressable>
      {shownItems(order, isOpen).map((product, index) => (
        <OrderProductItem key={index} product={product} currency_code={currency_code} containterStyle={index > 0 && styles.separated} />
      ))}
      {mustResolve ? (
        <View style={styles.actions}>
          <ActionButtons
            isLocked={isLocked}
            actions={[
              ...(count > 1 ? [{ title: 'Refund Excess Item(s)', action: () => resolve('REFUND') }] : []),
              { title: 'Refund Entire Order', action: () => resolve('REFUND ALL') },
              { title: 'Fulfil Order', action: () => resolve('FULFIL'), isMain: true },
            ]}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 8, backgroundColor: Colors.white },
  head: { minHeight: 52, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  separated: { borderTopWidth: 1, borderTopColor: Colors.borderGrey },
  actions: { padding: 16 },
});
