/*
 * Keeps the payment terminal of a shop and takes in the transfers that customers make to it.
 * Whether a shop has one is held in two places, the table and `info.terminal`: the table is first
 * filled from the record, and `addTerminal` writes both. `receiveTransfer` finds the shop by
 * account number, then adds a notification and a transaction, which the payment lists and
 * settlements read.
 */
import dayjs from 'dayjs';
import type { TerminalAccount } from '@/features/payments/types';
import { personName } from '../data/names';
import { money, now } from '../data/values';
import { notificationsOf } from '../notifications/records';
import { transactionsOf } from '../orders/records';
import { peopleIn } from '../shops';
import { refuse } from '../strict';
import { Table } from '../table';
import { perShop, type Shop, type World } from '../world';

const fields = { bank_name: 'Wema Bank', banner: '{origin}/bucket/terminals/poster.jpg' };

/** A shop has one at the most; its own record says so, too. */
export const terminalsOf = perShop(
  ({ info }) =>
    new Table<TerminalAccount>(
      info.terminal
        ? [
            {
              ...fields,
              id: 1,
              account_name: `${info.business_name || info.name} / Zavlo`,
              account_number: '9876543210',
              whatsapp_phone_numbers: ['+2348031234567', '+2348059876543'],
            },
          ]
        : [],
    ),
);

/**
 * Null and not undefined, since JSON would leave an undefined `data` out of the answer.
 */
export const terminalOf = (shop: Shop) => terminalsOf(shop).list()[0] ?? null;

export function addTerminal(shop: Shop, account_number: string, account_name: string, whatsapp_phone_numbers: string[]) {
  // Must come before the table is changed: this check is what keeps a shop to one terminal.
  if (terminalOf(shop)) refuse('Your store has a terminal already.');
  const terminal = terminalsOf(shop).add({ ...fields, account_number, account_name, whatsapp_phone_numbers });
  // The shop's settings are answered from `info`, so without this line they would not know the new
  // terminal.
  shop.info.terminal = { id: terminal.id };
  return terminal;
}

/** Every account number is a terminal's, except those that end in 0000. */
export function terminalAt(account_number: string) {
  if (account_number.endsWith('0000')) refuse('We could not find a terminal with this account number.', 404);
  // No list is searched; the holder's name is made from the number.
  return { account_number, account_name: personName(account_number).name.toUpperCase() };
}

export interface Transfer {
  account_number: string;
  /**
   * Whole naira: the notification puts ".00" behind it, so 5000 reads ₦5,000.00.
   */
  amount: number;
  sender_name: string;
  narration?: string;
}

/** A customer pays at the counter by bank transfer. Whose terminal has the number gets the money, and learns of it. */
export function receiveTransfer(world: World, { account_number, amount, sender_name, narration = 'Transfer' }: Transfer) {
  // A shop without a terminal gives undefined here, which equals no account number.
  const shop = peopleIn(world)
    .map((person) => person.shop)
    .find((one) => terminalOf(one)?.account_number === account_number);
  // Nothing has been stored yet when no terminal matches.
  if (!shop) return refuse(`No terminal has the account number ${account_number}`, 404);
  notificationsOf(shop).add({
    type: 'App\\Notifications\\Transaction\\TransferReceivedNotification',
    read_at: null,
    created: now(),
    data: { title: 'Transfer received', body: `₦${amount.toLocaleString('en')}.00 from ${sender_name}`, created: now() },
  });
  // `order_id` is null, so the transfer counts as unmatched until an order is given to it. Dated
  // today, it is pending and enters a settlement tomorrow. It goes to the shop's first location,
  // so a shop must have at least one.
  return transactionsOf(shop).add({
    amount: money(amount),
    currency_code: 'NGN',
    currency: 'NGN',
    channel: 'TERMINAL',
    method: 'TERMINAL',
    settled: true,
    location_id: shop.locations[0]!.id,
    order_id: null,
    order: null,
    customer: null,
    transaction_date: dayjs().format('YYYY-MM-DD'),
    meta: { sender_name, sender_bank: 'GTBank', sender_bank_account_number: '0123456789', narration },
  });
}
