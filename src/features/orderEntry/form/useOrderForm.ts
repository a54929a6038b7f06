import { useId, useState } from 'react';
import type { DraftChange } from '@/components/forms/useDraft';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { orderTexts } from '@/features/orders/constants';
import { fetchNewestOrder, orderSubject, refreshOrders } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import type { Problem } from '@/services/rest';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { hasSucceeded } from '@/utils/answer';
import { performAddOrder, performUpdateOrder, type OrderAnswer } from '../api/requests';
import { checkDiscount } from '../logic/discount';
import { comparableDraft, draftOf, newDraft } from '../logic/draft';
import { whatIsMissing } from '../logic/ready';
import { afterEdit, orderRequest, type AfterEdit } from '../logic/request';
import { editedOrderSchema, newOrderSchema } from '../logic/schema';
import type { OrderDraft } from '../types';
import { everywhere, leaveAfterEdit, leaveAfterSale, noteSale, type SaleOrigin } from './recorded';
import { useLostSale } from './useLostSale';

export interface OrderFormOptions extends SaleOrigin {
  /** The order to edit. Without one a new sale is recorded. */
  order?: OrderRecord;
  /** Of the conversation from which the sale comes. */
  customerId?: number;
}

export type ChangeDraft = DraftChange<OrderDraft>;

function tellRefusal({ kind, text, summary }: Problem, isNew: boolean): boolean {
  if (kind === 'told' || kind === 'aborted') return false;
  const undone = `${isNew ? 'Adding' : 'Updating'} order failed. Please try again`;
  if (kind === 'undone') showAlert({ title: 'Action Failed', desc: [undone, summary || text].filter(Boolean).join('\n') });
  else if (kind === 'gone' && !isNew) showAlert({ title: 'An error occurred', desc: orderTexts.gone });
  else showAlert({ title: summary ? 'Incomplete entry' : 'An error occurred', desc: summary || text || 'Please try again' });
  return true;
}

/** The state of a sale while it is entered or edited, and what comes after its save. */
export function useOrderForm({ order, customerId, ...origin }: OrderFormOptions) {
  // The form shows the order as it was opened. What others have done to it since is in what the save sends.
  const [stored] = useState(order);
  const saleId = useId();
  const hasTerminal = Boolean(useAppSelector(getStoreDetails).terminal);
  const location = useAppSelector(getCurrentLocation);
  const findLostSale = useLostSale(!stored);
  const [next, setNext] = useState<AfterEdit>({ step: 'done' });

  const newSale = (draft: OrderDraft) => ({ ...orderRequest(draft, location?.id), ...(customerId && { customer_id: customerId }) });
  const confirmSaveAction = (draft: OrderDraft, { newest }: { newest?: OrderRecord }) =>
    newest ? performUpdateOrder(newest.id, orderRequest(draft, location?.id, newest)) : performAddOrder(newSale(draft));
  const form = useRecordForm<OrderDraft, OrderRecord, OrderAnswer | null>({
    record: stored,
    valuesOf: (record) => (record ? draftOf(record) : newDraft(hasTerminal, origin.isFromConversation)),
    schema: stored ? editedOrderSchema : newOrderSchema,
    comparable: comparableDraft,
    together: [['discount', 'discount_type']],
    subject: stored ? orderSubject(stored) : { key: `new sale ${saleId}`, name: 'New sale' },
    isReady: (draft) => {
      const missing = whatIsMissing(draft, stored);
      if (missing) showAlert(missing);
      return !missing;
    },
    loadNewest: stored && (() => fetchNewestOrder(stored.id)),
    send: confirmSaveAction,
    isDone: hasSucceeded,
    isOnce: true,
    canWait: true,
    findMade: stored ? undefined : (draft) => findLostSale(newSale(draft)),
    reload: () => refreshOrders(),
    staysOpen: (answer) => stored !== undefined && afterEdit(stored, answer?.order).step !== 'done',
    handleDone: (answer, sent) => {
      const reloaded = refreshOrders(answer?.order);
      if (!stored) noteSale(sent, origin);
      else {
        void trackEvent(AnalyticsConstants.ZAVLO_ORDER_EDIT, undefined, everywhere);
        setNext(afterEdit(stored, answer?.order));
      }
      return reloaded;
    },
    failed: 'The order could not be saved',
    handleProblem: (problem) => tellRefusal(problem, !stored),
    leave: (answer) => {
      // Nothing had changed, and nothing was sent.
      if (!answer) goBack(resetToMainTabs);
      else if (stored) leaveAfterEdit();
      else leaveAfterSale(answer.order!, origin);
    },
  });

  const { changeDraft } = form;
  /** A discount as typed, or the one that is there once its type has changed. */
  const handleDiscountChange = (typed: string, discount_type = form.values.discount_type) => {
    const { discount, refusal } = checkDiscount(typed, { ...form.values, discount_type });
    changeDraft(() => ({ discount, discount_type }));
    if (refusal) showAlert({ title: "That won't work...", desc: refusal });
  };
  return { form, stored, hasTerminal, changeDraft, handleDiscountChange, next, setNext };
}
