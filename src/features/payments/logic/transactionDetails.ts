import { Colors } from '@/theme/colors';
import { formatPrice } from '@/utils/money';
import type { Transaction } from '../types';
import { readTransaction } from './readTransaction';

/** What a payment's details say, line by line. Lines about a transfer stand there as far as the bank told of it. */
export function transactionDetails(transaction: Transaction, shopCurrency?: string) {
  const { payer, amount, currency, channel, method, isSettled, sender_bank, sender_bank_account_number, narration } = readTransaction(transaction);
  const line = (label: string, value: string, valueStyle?: object) => ({ label, value, valueStyle });
  return [
    line('Customer', payer),
    line('Amount', formatPrice(amount, currency ?? (shopCurrency || 'NGN'))),
    line('Transaction Source', channel),
    line('Transaction Type', method),
    // Only what was paid on the website is still to reach the shop.
    ...(channel === 'WEB' ? [line('Settlement Status', isSettled ? 'Successful' : 'Pending', { color: isSettled ? Colors.green : Colors.yellow })] : []),
    ...(sender_bank ? [line('Sender Bank', sender_bank)] : []),
    ...(sender_bank_account_number ? [line('Sender Bank Account Number', sender_bank_account_number, { textTransform: 'lowercase' })] : []),
    ...(narration ? [line('Narration', narration)] : []),
  ];
}
