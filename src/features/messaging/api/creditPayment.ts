import { useNavigation } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { originOf } from '@/components/results/paymentOrigin';
import { navigateToRoute } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { awaitPayment, isPaidByNow, tellUnpaid } from '@/services/awaitPayment';
import type { Subject } from '@/services/recordChanges';
import { useChange } from '@/services/useChange';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import type { StoreInfo } from '@/state/settings/types';
import { onSignOut } from '@/state/signOut';
import { amountOf } from '@/utils/money';
import { watchable } from '@/utils/watchable';
import type { MessagingCreditPlan } from '../types';
import { refreshCredits } from './kept';
import { fetchBuyMCAuthURL } from './requests';

/** Credits are bought one payment after the other, whichever page it was begun on. */
const creditsSubject: Subject = { key: 'messaging credits', name: 'Messaging credits' };

/** How many credits the shop had bought before a payment that was begun, as long as nobody has been told what became of it. */
const before = watchable<number | undefined>(undefined);
export const forgetPayment = () => before.set(undefined);
onSignOut(forgetPayment);

const boughtOf = ({ purchased_messaging_credits }: StoreInfo) => amountOf(purchased_messaging_credits);
const hasCome = (bought: number, held = before.get()) => held !== undefined && bought > held;

/** Loads them. What a campaign has cost since the payment was begun must not hide that it has come: it adds to what the campaign has left. */
async function loadBought() {
  const bought = boughtOf(await refreshCredits());
  if (bought < (before.get() ?? 0)) before.set(bought);
  return bought;
}

/** Whether a payment that the gateway's page said nothing of was made all the same. */
export function useHasPaymentCome(): boolean {
  const held = useSyncExternalStore(before.subscribe, before.get);
  return hasCome(boughtOf(useAppSelector(getStoreDetails)), held);
}

/** Begins a payment, unless the last one has come meanwhile: then it gives "paid", and the credits that are shown are the new ones. */
async function beginPayment(purchase: Parameters<typeof fetchBuyMCAuthURL>[0]) {
  let bought = 0;
  const isPaid = await isPaidByNow(async () => {
    bought = await loadBought();
    return hasCome(bought);
  });
  if (isPaid) return 'paid';
  const answer = await fetchBuyMCAuthURL(purchase);
  before.set(bought);
  return answer;
}

/** Where the gateway's page goes when it is done. */
const redirect_url = `${originOf(env.ENDPOINT_API)}/campaign/messaging-credit-purchase/paystack-callback`;

/** Begins the purchase of a plan, which is paid for on the gateway's page. */
export function useBuyMessagingCreditsMutation(plan: MessagingCreditPlan) {
  const navigation = useNavigation();
  return useChange({
    subject: creditsSubject,
    send: () => beginPayment({ plan_id: plan.id, redirect_url }),
    isDone: (answer) => answer === 'paid' || Boolean(answer?.data?.authorization_url),
    handleDone: (answer) => {
      if (!answer || answer === 'paid') return;
      if (navigation.isFocused()) navigateToRoute('PURCHASE_MESSAGING_CREDIT_WEBVIEW', { ...answer.data!, plan });
      else tellUnpaid();
    },
    failed: 'The payment could not be started',
  });
}

/** Has the credits loaded until the payment is booked, for when the gateway's page is left. `isTold`: the page has reported it. */
export function awaitCredits(isTold: boolean): void {
  const held = before.get();
  if (held === undefined) return;
  if (isTold) forgetPayment();
  void awaitPayment(creditsSubject, async () => hasCome(await loadBought(), before.get() ?? held));
}
