import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ItemsButton } from '@/components/lists/ItemsButton';
import { PagedList } from '@/components/lists/PagedList';
import { useOnlyListed, useSelection } from '@/components/lists/useSelection';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { QuestionDialog, useQuestion } from '@/components/overlays/QuestionDialog';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import type { useDiscountItems } from '../api/queries';
import type { OfferItem } from '../logic/items';
import { readOffer } from '../logic/readOffer';
import { ProductSelectionModal } from '../picker/ProductSelectionModal';
import type { CouponRecord, DiscountRecord, OfferKind } from '../types';
import { OfferHead } from './OfferHead';
import { OfferItemRow } from './OfferItemRow';
import { deletionOfOffer, removalOfAll, removalOfOne, type Question } from './questions';
import { useOfferChanges } from './useOfferChanges';

interface OfferItemsProps {
  kind: OfferKind;
  offer: DiscountRecord | CouponRecord;
  items: ReturnType<typeof useDiscountItems>;
}

/** A discount or coupon, what it covers and what can be done with them. */
export function OfferItems({ kind, offer, items }: OfferItemsProps) {
  const { currency } = useAppSelector(getStoreDetails);
  const [isPicking, setPicking] = useState(false);
  const selection = useSelection<OfferItem>();
  useOnlyListed(selection, items);
  const question = useQuestion<Question>();
  const { picked, isBusy, isRemoving, removeItem, removeItems, addItems, deleteOffer } = useOfferChanges(kind, offer, items.rows, () => selection.set([]));
  const { isValid, isForCart } = readOffer(offer);
  const [firstPage] = items.answers;

  const { ask } = question;
  const renderItem = useCallback(
    (item: OfferItem) => (
      <OfferItemRow item={item} selection={selection} currency={currency} remove={(one) => ask(removalOfOne(one, kind))} isLocked={isBusy} isKept={!isValid} />
    ),
    [selection, currency, ask, kind, isBusy, isValid],
  );
  const confirm = (asked: Question) => {
    if (asked.item) return removeItem(asked.item);
    return asked.items ? removeItems(asked.items) : deleteOffer();
  };
  return (
    <>
      <View style={styles.list}>
        <PagedList
          name="items"
          list={items}
          renderRow={renderItem}
          header={
            <OfferHead
              kind={kind}
              offer={offer}
              count={firstPage && (firstPage.total ?? 0)}
              handleDelete={() => ask(deletionOfOffer(kind))}
              isLocked={isBusy}
            />
          }
          empty={<></>}
        />
        <ActivityIndicatorInternal isVisible={isRemoving} />
      </View>
      {kind === 'coupon' && isForCart ? null : (
        <ItemsButton
          selection={selection}
          add={() => setPicking(true)}
          remove={(chosen) => ask(removalOfAll(chosen, kind))}
          disabled={!isValid || isBusy}
          loading={isRemoving}
        />
      )}
      <ActivityIndicatorInternal isVisible={isBusy && !isRemoving} />
      <QuestionDialog question={question} confirm={confirm} />
      <ProductSelectionModal visible={isPicking} close={() => setPicking(false)} chosen={picked} handleConfirmSelection={addItems} enableSelectAll={false} />
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
