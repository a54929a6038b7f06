/*
 * Finds which saved customer belongs to the Instagram user of a conversation, and offers two ways
 * to record the match when there is none: a form for a new customer, or a picker for an existing
 * one. The match is looked for among the customers in the app's state first, and through a search
 * by username only when none of those fits. The picker does not link by itself: its choice comes
 * back through the conversation's route, useReturnActions passes it to the confirmation, and the
 * OK button there starts the request. Once that is done the saved customer is refreshed, and an
 * order form may follow.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { AnalyticsConstants as events } from '@/constants/analyticsEvents';
import { SCREEN_ADD_CUSTOMER } from '@/features/customers/constants';
import { getFormattedCustomers, refreshSavedCustomer, useCustomers, writerSubject } from '@/features/customers/public';
import type { CustomerRecord } from '@/features/customers/types';
import { SCREEN_ADD_ORDER } from '@/features/orders/constants';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { ALERT_BUTTON_MODE_OK_IMPORTANT, showAlert } from '@/services/feedback';
import { alertProblem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { useAppSelector } from '@/state/rootState';
import { hasSucceeded } from '@/utils/answer';
import { linkCustomer } from '../api/requests';
import { isIGCustomerLinkedToZavlo } from '../logic/messageKinds';
import type { Conversation } from '../types';
import { notReady } from './useSends';

/**
 * Used after a successful link here and after a new customer was added in useReturnActions. The
 * form gets the id alone, not the customer's name or contact details.
 */
export const createOrderFor = (customer_id: number) =>
  navigateToRoute('ORDER', { action: SCREEN_ADD_ORDER, customer_details: { customer_id }, callerRoute: 'MESSAGE_CHAT' });

interface Chosen {
  /**
   * The customer and the wish for an order travel together through the confirmation and the
   * request, so handleDone can still tell whether an order form should follow.
   */
  customer_id: number;
  isForCreateOrder?: boolean;
}

/** Who of the shop's customers the person on Instagram is, and the ways to say so. */
export function useCustomerLink(conversation: Conversation | undefined, name: string) {
  const navigation = useNavigation();
  // Without a conversation all three are undefined: no search is asked for, and the menu actions
  // show notReady.
  const { igsid, username, profile_pic } = conversation ?? {};
  const isLinked = ({ customer_social_credentials }: CustomerRecord) => isIGCustomerLinkedToZavlo(customer_social_credentials, igsid);
  const newest = useAppSelector((state) => getFormattedCustomers(state).find(isLinked));
  // The app holds the newest customers only. Taken for a stranger, somebody who came long ago would be added once more.
  const isSearched = !newest && Boolean(username);
  // A hook has to run on each render, so the condition goes in as an argument instead of standing
  // around the call.
  const others = useCustomers({ search: username }, isSearched);
  // A username can bring up other customers too, so a row of the search counts only if it passes
  // isLinked.
  const found = newest ?? others.rows.find(isLinked);
  // The newest are loaded anew with each conversation. Whoever is not among them any more stays until the search has an answer.
  const [known, setKnown] = useState(found);
  // Setting state while rendering makes React render again at once. The comparison ends that: on
  // the second pass known is already found.
  if (found && found !== known) setKnown(found);
  // A failed search is no answer, so it does not take away a customer who was known before.
  const isAnswered = !others.isLoading && !others.isRefreshing && !others.failed;
  // The known customer is tested again because igsid may have changed since. While the search
  // loads, a known customer who still matches stays; once it has answered without a match, the
  // result is undefined.
  const customer = found ?? (!isAnswered && known && isLinked(known) ? known : undefined);

  const {
    run: linkSelectedCustomerToIG,
    isBusy: isLocked,
    isSending: isLinking,
  } = useChange({
    subject: writerSubject(igsid, name),
    send: ({ customer_id }: Chosen) => linkCustomer(customer_id, { handle: username, provider_id: igsid, avatar: profile_pic }),
    isDone: hasSucceeded,
    // The record is refreshed before the order form opens. If the merchant has left the
    // conversation during the request, the form is not put over the screen they are on now.
    handleDone: (answer, { customer_id, isForCreateOrder }) => {
      void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_SUCCESS);
      refreshSavedCustomer(customer_id, (answer && answer.customer) || undefined);
      if (isForCreateOrder && navigation.isFocused()) createOrderFor(customer_id);
    },
    handleFailed: ({ kind }) => {
      void trackEvent(
        kind === 'undone' ? events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_FAILURE : events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_ERROR,
      );
    },
    // There is no field here that could show the back end's words.
    handleProblem: (problem) => alertProblem({ ...problem, fields: {} }, 'Linking selected customer failed'),
    reload: () => refreshSavedCustomer(undefined),
  });

  const confirmLinkingZavloCustomerToIGCustomerAction = (customerName: string, chosen: Chosen) =>
    showAlert({
      title: 'Confirm Action',
      desc: `Are you sure you want to link this customer (${customerName}) on your Zavlo store to this Instagram user?`,
      okText: 'Confirm',
      okPress: () => {
        void linkSelectedCustomerToIG(chosen);
      },
      showCancel: true,
      buttonMode: ALERT_BUTTON_MODE_OK_IMPORTANT,
    });

  /** Somebody of whom Instagram says nothing can't be found again. */
  const ifKnown = (action: () => void) => () => (igsid ? action() : showAlert(notReady));
  // Both entries pass the flag on with the navigation, because the choice is made on another
  // screen and the wish for an order has to come back with it.
  const linkCustomerActionMenuItems = (isForCreateOrder = false) => [
    {
      title: 'Add As New Customer',
      action: ifKnown(() => {
        void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_NEW_INITIATION);
        const customInitialFormValues = { name, email: '', phone: '', handle: username ?? '', provider: 'instagram', provider_id: igsid, avatar: profile_pic };
        navigateToRoute('CUSTOMER', {
          action: SCREEN_ADD_CUSTOMER,
          props: { customInitialFormValues, shouldExpandContactDetails: true },
          isForMessaging: true,
          isForCreateOrder,
        });
      }),
    },
    {
      title: 'Select Existing Customer',
      action: ifKnown(() => {
        void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_INITIATION);
        navigateToRoute('SELECT_CUSTOMER', { callerRoute: 'MESSAGE_CHAT', isForCreateOrder });
      }),
    },
  ];
  // While the search loads for the first time, a missing customer does not mean that nobody is
  // linked, so that time counts as busy too.
  return {
    customer,
    isLinking,
    isBusy: isLocked || (isSearched && others.isLoading === true),
    linkCustomerActionMenuItems,
    confirmLinkingZavloCustomerToIGCustomerAction,
  };
}
