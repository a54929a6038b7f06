import { useNavigation } from '@react-navigation/native';
import { useRef, type RefObject } from 'react';
import type { AnySchema } from 'yup';
import { useRecordForm } from '@/components/forms/useRecordForm';
import type { SheetRef } from '@/components/overlays/Sheet';
import { navigateToRoute } from '@/navigation/core/navigate';
import { showAlert } from '@/services/feedback';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { refreshStocked, reloadProducts } from '../api/kept';
import { updateProductStockAPI } from '../api/requests';
import { resultOf, type StockAction, type StockAmounts } from '../logic/stock';
import { productSubject } from '../logic/subjects';
import type { ProductRecord, ProductVariationRecord, StockChangeRequest, VariationStockChange } from '../types';

const unexpected = 'An unexpected error occured. Kindly try refreshing the product. If issue persists, please contact support.';
const nothing: StockAmounts = { quantity: '', variations: {} };

interface StockFormOptions {
  sheet: RefObject<SheetRef | null>;
  productId: number;
  /** Once it is loaded. */
  product?: ProductRecord;
  action: StockAction;
  variations: ProductVariationRecord[];
  schema: AnySchema;
  /** What the amounts mean for each variation; nothing for a product without any. */
  changesOf: (amounts: StockAmounts) => VariationStockChange[] | undefined;
  /** Something that was typed is wrong, and may be out of sight. */
  handleInvalid?: () => void;
}

/**
 * What a stock sheet does with the amounts typed into it. A closed sheet has forgotten them, but what it has sent goes on: the next change
 * waits for it.
 */
export function useStockForm({ sheet, productId: id, product, action, variations, schema, changesOf, handleInvalid }: StockFormOptions) {
  const location_id = useAppSelector(getCurrentLocation)?.id;
  const navigation = useNavigation();
  const sent = useRef<{ change: StockChangeRequest; before?: ProductRecord }>(undefined);
  const onSaveCompleted = () => {
    sheet.current?.close();
    if (!sent.current) return;
    const { change, before } = sent.current;
    refreshStocked(change, before);
    if (navigation.isFocused()) navigateToRoute('PRODUCT_STOCK_CHANGE_SUCCESS', resultOf(change, variations));
  };
  return useRecordForm<StockAmounts>({
    subject: productSubject(product ?? { id }),
    deed: 'Stock change',
    // Sent twice, the goods would be added twice.
    isOnce: true,
    valuesOf: () => nothing,
    schema,
    handleInvalid,
    savesUnchanged: true,
    losesChanges: true,
    staysOpen: true,
    isReady: (amounts) => {
      const isFilled = changesOf(amounts)?.length !== 0;
      if (!isFilled) showAlert({ title: 'Invalid Entry', desc: 'Kindly add quantity to at least one of the listed variations to continue.' });
      return isFilled;
    },
    send: (amounts) => {
      const changes = changesOf(amounts);
      const change = { action, id, location_id, ...(changes ? { variations: changes } : { quantity: amounts.quantity }) };
      sent.current = { change, before: product };
      return updateProductStockAPI(change);
    },
    // Before that has come nobody knows what to add: until then "Done" is locked.
    reload: reloadProducts,
    handleDone: onSaveCompleted,
    handleProblem: ({ kind, text }) => {
      // Loaded again, the product's page closes and says so.
      if (kind === 'gone') void reloadProducts();
      else if (kind !== 'told') showAlert({ title: '...Oops', desc: [unexpected, text].filter(Boolean).join('\n') });
      return true;
    },
  });
}
