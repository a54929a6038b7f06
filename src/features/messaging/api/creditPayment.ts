import { useSyncExternalStore } from 'react';
import { awaitPayment, isPaidByNow } from '@/services/awaitPayment';
import type { Subject } from '@/services/recordChanges';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import type { StoreInfo } from '@/state/settings/types';
import { onSignOut } from '@/state/signOut';
import { amountOf } from '@/utils/money';
import { watchable } from '@/utils/watchable';
import { refreshCredits } from './kept';
import { fetchBuyMCAuthURL } from './requests';

/** Credits are bought one payment after the other, whichever page it was begun on. */
export const creditsSubject: Subject = { key: 'messaging credits', name: 'Messaging credits' };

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
export async function beginPayment(purchase: Parameters<typeof fetchBuyMCAuthURL>[0]) {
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

/** Has the credits loaded until the payment is booked, for when the gateway's page is left. `isTold`: the page has reported it. */
export function awaitCredits(isTold: boolean): void {
  const held = before.get();
  if (held === undefined) return;
  if (isTold) forgetPayment();
  void awaitPayment(creditsSubject, async () => hasCome(await loadBought(), before.get() ?? held));
}
