import { useCallback, useMemo, useState, type RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetActionHeader } from '@/components/overlays/SheetActionHeader';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { isUnpriced, withTyped, withTypedPrices, type PriceField, type TypedPrices } from '../../logic/variationPrices';
import type { VariationDraft } from '../../types';
import { PriceRow, PricesContext } from './PriceRow';

export interface VariationPricesProps {
  variations: VariationDraft[];
  onEditCompleted: (edited: { variations: VariationDraft[] }) => void;
}

const renderRow = ({ variation }: { variation: VariationDraft }) => <PriceRow key={variation.variant} variation={variation} />;

/**
 * The prices of all variations in one table. What was typed stays until "Done" hands it over, also while the sheet is closed; cells that
 * nobody touched follow the variations.
 */
export function EditVariationPriceModal({ ref, variations, onEditCompleted }: VariationPricesProps & { ref: RefObject<SheetRef | null> }) {
  const { height } = useWindowDimensions();
  const [typed, setTyped] = useState<TypedPrices>({});
  /** What "Done" has last found without a price. */
  const [wantedRow, setWantedRow] = useState<{ index: number }>();
  const rows = useMemo(() => variations.map((variation, place) => ({ id: variation.variant ?? place, variation })), [variations]);
  const change = useCallback(
    (variation: VariationDraft, field: PriceField, text: string) => setTyped((before) => withTyped(before, variation, field, text)),
    [],
  );
  const prices = useMemo(() => ({ typed, change, missing: wantedRow && 'price cannot be empty.' }), [typed, change, wantedRow]);

  const finish = () => {
    const edited = withTypedPrices(variations, typed);
    const index = edited.findIndex(isUnpriced);
    setWantedRow(index < 0 ? undefined : { index });
    if (index >= 0) return;
    onEditCompleted({ variations: edited });
    setTyped({});
    ref.current?.close();
  };
  return (
    <Sheet
      ref={ref}
      label="Edit Option Prices"
      height={height / 1.1}
      withHandle={false}
      header={(close) => <SheetActionHeader title="Edit Option Prices" actionTitle="Done" handleAction={finish} handleClose={close} />}
    >
      <PricesContext value={prices}>
        <PagedList
          name="variations"
          list={{ rows }}
          renderRow={renderRow}
          hasDividers={false}
          wantedRow={wantedRow}
          empty={<View />}
          pinnedHeader={
            <View style={styles.columns}>
              {['Price', 'Cost Price', 'Discount Price'].map((title) => (
                <Text key={title} style={styles.column}>
                  {title}
                </Text>
              ))}
            </View>
          }
        />
      </PricesContext>
      <BottomActions>
        <PrimaryButton title="Done" handlePress={finish} />
      </BottomActions>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: Colors.greyLighter },
  column: { ...Typography.bodyMediumMedium, flex: 1 },
});
