/** @jest-environment node */
import dayjs from 'dayjs';
import type { PaymentMethodsAnswer, Settlement, TerminalAccount, Transaction } from '@/features/payments/types';
import type { SignIn } from '../shops';
import { phone } from '../phone.fixture';

/**
 * Signs in before it returns, so whatever a test asks afterwards carries the shop's token. `get`
 * puts `/api/` before the path and casts the JSON to the type asked for; nothing checks the shape
 * at run time.
 */
async function open(world: string, shop: SignIn) {
  const merchant = phone(world);
  await merchant.signIn(shop);
  const get = async <Answer>(path: string) => (await merchant.ask(`GET /api/${path}`)).json as Answer;
  return { ...merchant, get };
}
/**
 * Comes last in each test, so that the list of faults covers all the requests before it.
 */
const none = async ({ faults }: ReturnType<typeof phone>) => {
  expect(await faults()).toEqual([]);
};

test('a transfer to the terminal waits until it is matched, and the settlement of its day knows its order', async () => {
  const merchant = await open('terminal-payment', 'busy');
  const waiting = () =>
    merchant.get<{ transactions: { data: Transaction[]; total: number } }>('transactions?channel=TERMINAL&limit=10&location_id=1&unmatched=true');
  // The total before the match, held against the one after it below.
  const {
    transactions: { data: payments, total },
  } = await waiting();
  // Only money of an earlier day is paid out, so a transfer of today would be in no settlement.
  // Comparing as text works because the year comes first, and "2024-05-02 10:00" is not below
  // "2024-05-02".
  const payment = payments.find(({ created_at }) => created_at! < dayjs().format('YYYY-MM-DD'));
  const {
    settlements: { data },
  } = await merchant.get<{ settlements: { data: Settlement[] } }>('settlements?limit=20&location_id=1&orderBy=desc&orderByField=created_at&page');
  // The first ten characters are the date, the form that the settlement's path takes.
  const day = payment!.created_at!.slice(0, 10);
  expect(data[0]).toMatchObject({ transaction_date: dayjs().subtract(1, 'day').format('YYYY-MM-DD') });
  // An unmatched transfer stands in the list as null, hence `order?.id`.
  const ordersOfDay = async () => (await merchant.get<{ orders: ({ id: number } | null)[] }>(`settlements/${day}`)).orders.map((order) => order?.id);
  expect(await ordersOfDay()).not.toContain(5000);
  await merchant.ask('POST /api/match-order', { transaction_id: payment!.id, order_id: 5000 });
  // The match gives the payment an order, so the `unmatched` filter drops exactly one.
  expect((await waiting()).transactions.total).toBe(total - 1);
  expect(await ordersOfDay()).toContain(5000);
  await none(merchant);
});

test('payments can be asked for by day', async () => {
  const merchant = await open('payments-by-day', 'busy');
  const {
    transactions: { data },
  } = await merchant.get<{ transactions: { data: Transaction[] } }>('transactions?channel&from_date=01%2F01%2F2020&limit=10&to_date=02%2F01%2F2020');
  // An empty `channel` filters nothing, so the dates alone must empty the list.
  expect(data).toEqual([]);
  await none(merchant);
});

test('a shop gets one terminal, which its own record knows, and keeps the numbers that are told of payments', async () => {
  const merchant = await open('new-terminal', 'launching');
  const terminal = async () => (await merchant.get<{ data: TerminalAccount | null }>('store/checkout-terminal')).data;
  expect(await terminal()).toBeNull();
  const [first, second] = ['+2348031234567', '+2348059876543'];
  expect((await merchant.ask('POST /api/store/terminal/create', { whatsapp_numbers: [first] })).status).toBe(200);
  // This number would be found, as it doesn't end in 0000. What refuses it is the terminal that
  // the shop has by now.
  expect((await merchant.ask('POST /api/store/terminal/link', { account_number: '0123456789' })).status).toBe(422);
  expect(await merchant.get('settings/store')).toMatchObject({ store: { terminal: { id: 1 } } });
  await merchant.ask('POST /api/store/terminal/notification-number/add', { terminal_id: 1, whatsapp_numbers: [second] });
  await merchant.ask('POST /api/store/terminal/notification-number/remove', { terminal_id: 1, whatsapp_numbers: [first] });
  expect((await terminal())?.whatsapp_phone_numbers).toEqual([second]);
  await none(merchant);
});

test('a payment method that is switched off stays so', async () => {
  const merchant = await open('payment-methods', 'busy');
  const { json } = await merchant.ask('PUT /api/integrations/settings/payments/customer-charge', {
    charge_customer: true,
    channel: 'paystack',
    enabled: false,
  });
  expect(json).toEqual({ data: { charge_customer: true, payment_settings: { paystack: false, terminal: true, bank_transfer: true } } });
  // Asks again, to show that the change was kept and not just echoed.
  expect(await merchant.get<PaymentMethodsAnswer>('integrations/settings/payment-methods')).toMatchObject({
    data: { online: { paystack: { enabled: false, charge_customer: true } } },
  });
  await none(merchant);
});
