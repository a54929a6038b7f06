/*
 * Holds the working copy of a product's variations and lets the merchant edit it row by row before
 * it is saved as a whole. Edit on a card opens the edit sheet; its values go into the table, and a
 * second sheet then offers the same prices to the other variations. Until Save Product Variations
 * is pressed the edits live in this state alone, and leaving the screen drops them.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import type { SheetRef } from '@/components/overlays/Sheet';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';
import { flagOf } from '@/utils/answer';
import { buildTable, savedNames, withEdited, withPricesOf, type VariationValues } from '../logic/variationTable';
import type { VariationDraft } from '../types';
import { ApplyPricesToOthers } from './ApplyPricesToOthers';
import { Columns } from './Columns';
import { EditVariationModal } from './EditVariationModal';
import { useVariationSave, type EditorParams } from './useVariationSave';
import { VariationCard } from './VariationCard';

/**
 * The order is that of the amounts in VariationCard, and there is one title for each of the four
 * shares in Columns.
 */
const columns = ['Price', 'Cost Price', 'Discount Price', 'Quantity'];
const empty = <EmptyStateView Icon={<EmptyProducts width={72} height={72} />} title="This product has no variations" hasPrimaryButton={false} />;

export function VariationTable({ params }: { params: EditorParams }) {
  const currency = useAppSelector(getStoreDetails)?.currency;
  // Built once, at the first render, so that params that change later don't wipe out edits.
  const [table, setTable] = useState(() => buildTable(params));
  // Stays fixed while the table changes: whether a variation counts as saved depends on what the
  // screen was opened with, not on edits.
  const [saved] = useState(() => savedNames(params));
  /** What was entered last: its prices are offered to the others. */
  const source = useRef<{ variant?: string; values: VariationValues }>(undefined);
  const editSheet = useSheetFor<VariationDraft>();
  const applySheet = useRef<SheetRef>(null);
  const { saveProductVariation, isBusy } = useVariationSave(params);

  // The name serves as the id of a row, and its place does where there is no name. The memo keeps
  // the rows the same while just a sheet opens or closes.
  const rows = useMemo(() => table.map((variation, place) => ({ id: variation.variant ?? place, variation })), [table]);
  const { open: edit, subject: edited } = editSheet;
  const renderRow = useCallback(
    ({ variation }: (typeof rows)[number]) => <VariationCard variation={variation} currency={currency} disabled={isBusy} edit={edit} />,
    [currency, isBusy, edit],
  );
  // The name is read before the sheet is closed, as it comes from the sheet's subject. The values
  // are also put aside in the ref before the second sheet opens, because onApplyToOthers reads
  // them from there.
  const onSaveEditPress = (values: VariationValues) => {
    const variant = edited?.variant;
    setTable((before) => withEdited(before, variant, values, saved));
    source.current = { variant, values };
    editSheet.ref.current?.close();
    applySheet.current?.open();
  };
  // The sheet closes on either answer; the table changes on a yes, and only if something has been
  // entered.
  const onApplyToOthers = (isWanted: boolean) => {
    const entered = source.current;
    if (isWanted && entered) setTable((before) => withPricesOf(before, entered.variant, entered.values, saved));
    applySheet.current?.close();
  };
  return (
    <Screen>
      <Header title="Product Options" left />
      <Columns texts={columns} style={styles.columns} textStyle={styles.column} />
      <View style={Layout.screen}>
        <PagedList name="variations" list={{ rows }} renderRow={renderRow} empty={empty} />
      </View>
      <BottomActions>
        <PrimaryButton title="Save Product Variations" loading={isBusy} handlePress={() => saveProductVariation(table)} />
      </BottomActions>
      <EditVariationModal
        sheet={editSheet}
        dontShowQuantity={saved.has(edited?.variant)}
        shouldisableDiscount={table.some(({ has_discount }) => flagOf(has_discount))}
        onSaveEditPress={onSaveEditPress}
      />
      <ApplyPricesToOthers ref={applySheet} onApplyToOthers={onApplyToOthers} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  columns: { paddingHorizontal: 16, paddingVertical: 10, backgroundColor: Colors.greyLighter, borderBottomWidth: 1, borderColor: Colors.grey8 },
  column: { ...Typography.bodySmallMedium, color: Colors.textGrey },
});
