/*
 * Parameters for the payment screens. The settlement's date is counted back from the day of the
 * run, so it stays recent.
 */
import dayjs from 'dayjs';
import type { Samples } from './samples';

export const samples: Samples = {
  SETTELEMENT_DETAIL: { params: { transaction_date: dayjs().subtract(5, 'day').format('YYYY-MM-DD') } },
  ALL_TRANSACTIONS_HISTORY: { params: { defaultChannel: 'TERMINAL' } },
  ZAVLO_TERMINAL: { params: { from: 'terminal_setup' } },
  PAYMENT_METHODS: { params: { defaultTab: 'offline' } },
};
