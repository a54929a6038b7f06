import type { TerminalAccount } from '@/features/payments/types';
import { personName } from '../data/names';
import { refuse } from '../strict';
import { Table } from '../table';
import { perShop, type Shop } from '../world';

const fields = { bank_name: 'Wema Bank', banner: '{origin}/bucket/terminals/poster.jpg' };

/** A shop has one at the most; its own record says so, too. */
export const terminalsOf = perShop(({ info }) => new Table<TerminalAccount>(info.terminal
  ? [{ ...fields, id: 1, account_name: `${info.business_name || info.name} / Zavlo`, account_number: '9876543210', whatsapp_phone_numbers: ['+2348031234567', '+2348059876543'] }]
  : []));

export const terminalOf = (shop: Shop) => terminalsOf(shop).list()[0] ?? null;

export function addTerminal(shop: Shop, account_number: string, account_name: string, whatsapp_phone_numbers: string[]) {
  if (terminalOf(shop)) refuse('Your store has a terminal already.');
  const terminal = terminalsOf(shop).add({ ...fields, account_number, account_name, whatsapp_phone_numbers });
  shop.info.terminal = { id: terminal.id };
  return terminal;
}

/** Every account number is a terminal's, but for those that end in 0000. */
export function terminalAt(account_number: string) {
  if (account_number.endsWith('0000')) refuse('We could not find a terminal with this account number.', 404);
  return { account_number, account_name: personName(account_number).name.toUpperCase() };
}
