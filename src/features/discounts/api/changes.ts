import { useNavigation } from '@react-navigation/native';
import { lookIfLost } from '@/services/lookIfLost';
import { tellProblem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { itemChoice, type OfferItem } from '../logic/items';
import { offerSubject } from '../logic/offerTexts';
import type { ChosenItems, CouponRecord, DiscountRecord, ItemLists, OfferKind } from '../types';
import { forgetDeletedOffer, forgetRemovedItems, isOfferGone, reloadOffer } from './kept';
import { addNewItemsToDiscountOrCoupon, deleteDiscountOrCoupon, fetchCouponById, fetchDiscountById, removeElement } from './requests';

// The ways to change a discount or coupon, one at a time: it is locked until what the last one has changed was loaded again.

type Offer = DiscountRecord | CouponRecord;

const useSubject = (type: OfferKind, offer: Offer) => offerSubject(type, offer, useAppSelector(getStoreDetails).currency);

interface Removal {
  items: readonly OfferItem[];
  params: Partial<ItemLists>;
}

export const useRemoveItem = (type: OfferKind, offer: Offer, handleDone: () => void) =>
  useChange({
    subject: useSubject(type, offer),
    send: ({ params }: Removal) => removeElement({ type, id: offer.id, params }),
    handleDone: (_, { items }) => {
      forgetRemovedItems(type, offer.id, items);
      handleDone();
    },
    failed: 'The items could not be removed',
    // Loaded again, an offer that somebody else has deleted closes its screen and says so; an item leaves the list, as it was to.
    handleProblem: ({ kind }) => kind === 'gone',
    reload: () => reloadOffer(type, offer.id),
  });

const notAdded = 'The items could not be added';

export const useAddElementsToDiscountOrCoupon = (type: OfferKind, offer: Offer, handleDone: () => void) =>
  useChange({
    subject: useSubject(type, offer),
    send: (chosen: ChosenItems) => addNewItemsToDiscountOrCoupon({ type, id: offer.id, params: itemChoice(chosen) }),
    handleDone: () => {
      handleDone();
      return reloadOffer(type, offer.id);
    },
    failed: notAdded,
    handleProblem: (problem) => {
      if (problem.kind !== 'gone') return false;
      void isOfferGone(type, offer.id).then((isGone) => {
        if (!isGone) tellProblem(problem, notAdded);
      });
      return true;
    },
    reload: () => reloadOffer(type, offer.id),
  });

export function useDeleteDiscountOrCoupon(type: OfferKind, offer: Offer, handleDone: () => void) {
  const { id } = offer;
  const navigation = useNavigation();
  return useChange({
    subject: useSubject(type, offer),
    send: () => lookIfLost(deleteDiscountOrCoupon({ type, id }), (type === 'coupon' ? fetchCouponById : fetchDiscountById)(id, false)),
    isDeletion: true,
    handleDone: () => {
      forgetDeletedOffer(type, id);
      handleDone();
      // Whoever has left the page may have opened it again: that one closes, too.
      if (!navigation.isFocused()) void reloadOffer(type, id);
    },
    failed: `The ${type} could not be deleted`,
    reload: () => reloadOffer(type, id),
  });
}
