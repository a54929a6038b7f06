import { memo, useMemo, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Icon, type IconName } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { hasTakenGoods } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { useProductWithoutFilters } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, StyleConstants, Typography } from '@/theme';
import {
  addLine,
  getProductStockForItem,
  getResolvedInitialOrderItems,
  hasLine,
  newLine,
  sortedLines,
  withoutForeignPrices,
  withoutLine,
} from '../logic/lines';
import { NewProductSheet } from '../pickers/NewProductSheet';
import type { OrderLines } from '../types';
import { ItemEditor, type EditedItem } from './ItemEditor';
import { LineRow } from './LineRow';
import type { ChangeDraft } from './useOrderForm';

interface ProductsSectionProps {
  lines: OrderLines;
  /** The order that is edited: its lines may keep what they hold. */
  stored: OrderRecord | undefined;
  currency: string;
  /** Whether it isn't the one in which the shop's products are priced. */
  isForeign: boolean;
  disabled: boolean;
  changeDraft: ChangeDraft;
}

const HeadLink = ({ icon, title, disabled, handlePress }: { icon: IconName; title: string; disabled: boolean; handlePress: () => void }) => (
  <Pressable
    role="button"
    aria-disabled={disabled}
    disabled={disabled}
    onPress={handlePress}
    style={({ pressed }) => [styles.link, (pressed || disabled) && styles.faint]}
  >
    <Icon name={icon} size={18} color={Colors.primary} />
    <Text style={styles.linkTitle}>{title}</Text>
  </Pressable>
);

/** What is sold. */
export const ProductsSection = memo(({ lines, stored, currency, isForeign, disabled, changeDraft }: ProductsSectionProps) => {
  const { products, query } = useProductWithoutFilters();
  // The picker tells of a failed load, and offers another try.
  const canSelect = products.length > 0 || query.failed !== undefined;
  const [isAdding, setAdding] = useState(false);
  const [leaving, setLeaving] = useState<string>();
  const editor = useSheetFor<EditedItem>();

  // A product that is typed in during the sale has no stock yet, and is sold all the same.
  const [counted, setCounted] = useState<ReadonlySet<number>>();
  if (!counted && !query.isLoading) setCounted(new Set(products.map(({ id }) => id)));
  const rows = useMemo(() => {
    const stock = products.filter(({ id }) => counted?.has(id));
    const [storedLines, hasTaken] = [getResolvedInitialOrderItems(stored?.items), stored !== undefined && hasTakenGoods(stored)];
    return sortedLines(lines).map(([lineKey, line]) => ({ lineKey, line, limit: getProductStockForItem(line, stock, storedLines, hasTaken) }));
  }, [lines, products, counted, stored]);
  const remove = (lineKey: string) => changeDraft((draft) => ({ lines: withoutLine(draft.lines, lineKey) }));
  const postAddAction = (product: ProductRecord) =>
    changeDraft((draft) => {
      const line = newLine(product);
      if (hasLine(draft.lines, line)) return {};
      const next = addLine(draft.lines, line);
      return { lines: isForeign ? withoutForeignPrices(next, draft.lines) : next };
    });

  return (
    <View role="group" aria-label="Products">
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          Products
        </Text>
        <View style={styles.links}>
          {/* First what comes late: "New Product" stays under the finger. */}
          {query.isLoading ? <ActivityIndicator color={Colors.primary} /> : null}
          {canSelect ? (
            <HeadLink
              icon="arrow-right-circle"
              title="Select Products"
              disabled={disabled}
              handlePress={() => navigateToRoute('SELECT_ITEM', { items: lines })}
            />
          ) : null}
          <HeadLink icon="plus-circle" title="New Product" disabled={disabled} handlePress={() => setAdding(true)} />
        </View>
      </View>
      {rows.map((row, index) => (
        <View key={row.lineKey}>
          {index > 0 ? <Divider style={styles.divider} /> : null}
          <LineRow {...row} currency={currency} changeDraft={changeDraft} openOrderItemCustomizationModal={editor.open} remove={setLeaving} />
        </View>
      ))}

      <NewProductSheet isOpen={isAdding} setOpen={setAdding} postAddAction={postAddAction} />
      <ItemEditor
        sheet={editor}
        currency={currency}
        save={(lineKey, line) => changeDraft((draft) => (lineKey in draft.lines ? { lines: { ...draft.lines, [lineKey]: line } } : {}))}
        remove={remove}
      />
      <CenterModal
        isModalVisible={leaving !== undefined}
        handleModalDismiss={() => setLeaving(undefined)}
        modalTitle="Are you sure you want to remove this order item?"
        modalBody="Item removed will no longer be part of your order"
        modalButtonTitle="Remove product"
        modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
        handleModalButtonPress={() => {
          if (leaving !== undefined) remove(leaving);
          setLeaving(undefined);
        }}
        hasSecondaryText
        secondaryText="Cancel"
        handleSecondaryTextPress={() => setLeaving(undefined)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  title: Typography.bodyBigSemiBold,
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkTitle: { ...Typography.bodyMediumMedium, color: Colors.primary },
  faint: { opacity: 0.5 },
  divider: { backgroundColor: Colors.borderGrey, height: 1 },
});
