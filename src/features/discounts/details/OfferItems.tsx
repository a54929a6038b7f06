import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ItemsButton } from '@/components/lists/ItemsButton';
import { PagedList } from '@/components/lists/PagedList';
import { useOnlyListed, useSelection } from '@/components/lists/useSelection';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { QuestionDialog, useQuestion } from '@/components/overlays/QuestionDialog';
import { useIsOwner } from '@/features/auth/public';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import type { useDiscountItems } from '../api/queries';
import type { OfferItem } from '../logic/items';
import { readOffer } from '../logic/readOffer';
import { ProductSelectionModal } from '../picker/ProductSelectionModal';
import type { CouponRecord, DiscountRecord, OfferKind } from '../types';
import { DiscountDetailsListHeader } from './DiscountDetailsListHeader';
import { DiscountDetailsListItem } from './DiscountDetailsListItem';
import { deletionOfOffer, removalOfAll, removalOfOne, type Question } from './questions';
import { useOfferChanges } from './useOfferChanges';

interface OfferItemsProps {
  kind: OfferKind;
  currentItem: DiscountRecord | CouponRecord;
  items: ReturnType<typeof useDiscountItems>;
}

/** A discount or coupon and what it covers. Staff come here from a product, to read; the owner changes it. */
export function OfferItems({ kind, currentItem, items }: OfferItemsProps) {
  const isOwner = useIsOwner();
  const { currency } = useAppSelector(getStoreDetails);
  const [isPicking, setPicking] = useState(false);
  const selection = useSelection<OfferItem>();
  useOnlyListed(selection, items);
  const question = useQuestion<Question>();
  const changes = useOfferChanges(kind, currentItem, items.rows, () => selection.set([]));
  const { isBusy, isRemovingElement } = changes;
  const isUpdatingCurrentItem = isBusy && !isRemovingElement;
  const { isItemValid, isForCart } = readOffer(currentItem);
  const [firstPage] = items.answers;

  const { ask } = question;
  const renderItem = useCallback(
    (item: OfferItem) => (
      <DiscountDetailsListItem
        item={item}
        selection={selection}
        storeCurrencyCode={currency}
        confirmElementRemove={isOwner ? (one) => ask(removalOfOne(one, kind)) : undefined}
        isLocked={isBusy}
        isKept={!isItemValid}
      />
    ),
    [selection, currency, isOwner, ask, kind, isBusy, isItemValid],
  );
  const confirmSeveralElementsRemove = (chosen: readonly OfferItem[]) => ask(removalOfAll(chosen, kind));
  const confirm = (asked: Question) => {
    if (asked.item) return changes.removeSingleElement(asked.item);
    return asked.items ? changes.removeSeveralElements(asked.items) : changes.deleteOffer();
  };
  return (
    <>
      <View style={styles.list}>
        <PagedList
          name="items"
          list={items}
          renderRow={renderItem}
          header={
            <DiscountDetailsListHeader
              kind={kind}
              currentItem={currentItem}
              listItemsCount={firstPage && (firstPage.total ?? 0)}
              confirmItemDelete={isOwner ? () => ask(deletionOfOffer(kind)) : undefined}
              isLocked={isBusy}
            />
          }
          empty={<></>}
        />
        <ActivityIndicatorInternal isVisible={isRemovingElement} />
      </View>
      {!isOwner || (kind === 'coupon' && isForCart) ? null : (
        <ItemsButton
          selection={selection}
          add={() => setPicking(true)}
          remove={confirmSeveralElementsRemove}
          disabled={!isItemValid || isBusy}
          loading={isRemovingElement}
        />
      )}
      <ActivityIndicatorInternal isVisible={isUpdatingCurrentItem} />
      <QuestionDialog question={question} confirm={confirm} />
      <ProductSelectionModal
        visible={isPicking}
        close={() => setPicking(false)}
        chosen={changes.picked}
        handleConfirmSelection={changes.addElementsToItem}
        enableSelectAll={false}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
