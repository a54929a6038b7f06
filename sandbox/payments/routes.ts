/*
 * Answers the app's requests about transactions, daily settlements, the shop's terminal and its
 * payment methods. Queries with filters and the bodies pass a schema first, and the handlers read
 * the checked values with `valid`. What is listed comes from the tables of the shop in the
 * context, filtered or summed on each request. Changes are written to that same shop, so the next
 * request sees them.
 */
import dayjs from 'dayjs';
import { Hono } from 'hono';
import { array, boolean, number, string } from 'yup';
import type { PaymentChannel } from '@/features/payments/types';
import { readDay } from '../orders/requests';
import { transactionsOf } from '../orders/records';
import { body, digits, query } from '../strict';
import { pageOf, paging } from '../table';
import type { Env } from '../world';
import { paymentMethodsOf, settlementAt, settlementsOf, summaryOf } from './records';
import { addTerminal, terminalAt, terminalOf, terminalsOf } from './terminals';

/**
 * Checks the form alone; `readDay` turns the text into what is compared with `transaction_date`.
 */
const day = () => string().matches(/^\d\d\/\d\d\/\d{4}$/);
/**
 * Shared by the check and the link, so that both accept the same numbers: exactly ten digits.
 */
const accountNumber = {
  account_number: string()
    .matches(/^\d{10}$/)
    .required(),
};
/**
 * A plus and 8 to 15 digits, without spaces.
 */
const whatsAppNumber = string()
  .matches(/^\+\d{8,15}$/)
  .required();
/**
 * The number comes in an array, but a request adds or removes just one.
 */
const oneNumber = body({ terminal_id: number().required(), whatsapp_numbers: array(whatsAppNumber).length(1).required() });
/**
 * Serves twice: as the channels a change may name, and as the keys of `payment_settings` in the
 * answer.
 */
const channels: PaymentChannel[] = ['paystack', 'terminal', 'bank_transfer'];

export const routes = new Hono<Env>()
  .get(
    '/transactions',
    query({
      ...paging,
      location_id: digits(),
      from_date: day(),
      to_date: day(),
      channel: string().oneOf(['', 'WEB', 'MOBILE', 'TERMINAL', 'POS']),
      unmatched: string().oneOf(['true']),
    }),
    (context) => {
      // Takes the filters out, so that `asked` holds only what `pageOf` needs.
      const { location_id, from_date, to_date, channel, unmatched, ...asked } = context.req.valid('query');
      // A filter that is absent or empty lets every payment through. Both days are included: with
      // the same day as `from_date` and `to_date`, that day's payments remain.
      const found = transactionsOf(context.var.shop)
        .list()
        .filter(
          (payment) =>
            (!location_id || payment.location_id === Number(location_id)) &&
            (!channel || payment.channel === channel) &&
            (!unmatched || payment.order_id === null) &&
            (!from_date || payment.transaction_date >= readDay(from_date)) &&
            (!to_date || payment.transaction_date <= readDay(to_date)),
        );
      // Pages are cut after filtering, so the total counts the payments that match.
      return context.json({ transactions: pageOf(found, asked) });
    },
  )
  .get('/transactions/summary', (context) => context.json(summaryOf(context.var.shop)))
  .get('/settlements', query({ ...paging, location_id: digits() }), (context) => {
    const { location_id, ...asked } = context.req.valid('query');
    // Without a location, `settlementsOf` gets undefined and adds up the payments of all
    // locations.
    return context.json({ settlements: pageOf(settlementsOf(context.var.shop, location_id ? Number(location_id) : undefined), asked) });
  })
  .get('/settlements/:day{\\d{4}-\\d\\d-\\d\\d}', (context) => context.json(settlementAt(context.var.shop, context.req.param('day'))))

  .get('/store/terminals', (context) => context.json({ data: terminalsOf(context.var.shop).list() }))
  .get('/store/checkout-terminal', (context) => context.json({ data: terminalOf(context.var.shop) }))
  .get('/store/terminal/check-link', query(accountNumber), (context) => context.json({ data: terminalAt(context.req.valid('query').account_number) }))
  .post('/store/terminal/link', body(accountNumber), (context) => {
    // An unknown number is refused here, before the shop is touched.
    const found = terminalAt(context.req.valid('json').account_number);
    // A linked terminal starts with nobody to notify; numbers are added by the route below.
    addTerminal(context.var.shop, found.account_number, found.account_name, []);
    return context.json({ data: found });
  })
  .post('/store/terminal/create', body({ whatsapp_numbers: array(whatsAppNumber).min(1).required() }), (context) => {
    const { shop } = context.var;
    // The account number is 98 and then day, hour, minute and second, two digits each: on the 5th
    // at 14:03:09 it is 9805140309. That makes the ten digits that `accountNumber` asks for.
    return context.json({
      data: addTerminal(shop, `98${dayjs().format('DDHHmmss')}`, `${shop.info.name} / Zavlo`, context.req.valid('json').whatsapp_numbers),
    });
  })
  .post('/store/terminal/notification-number/add', oneNumber, (context) => {
    const { terminal_id, whatsapp_numbers } = context.req.valid('json');
    const terminals = terminalsOf(context.var.shop);
    // Builds a new list instead of pushing to the old one; a terminal without a list counts as
    // having an empty one.
    terminals.change(terminal_id, { whatsapp_phone_numbers: [...(terminals.get(terminal_id).whatsapp_phone_numbers ?? []), ...whatsapp_numbers] });
    return context.json({ success: true });
  })
  .post('/store/terminal/notification-number/remove', oneNumber, (context) => {
    const { terminal_id, whatsapp_numbers } = context.req.valid('json');
    const terminals = terminalsOf(context.var.shop);
    // Drops each entry that equals the number; one that isn't on the list changes nothing.
    terminals.change(terminal_id, {
      whatsapp_phone_numbers: terminals.get(terminal_id).whatsapp_phone_numbers?.filter((phone) => !whatsapp_numbers.includes(phone)),
    });
    return context.json({ success: true });
  })

  .get('/integrations/settings/payment-methods', (context) => {
    const { paystack, terminal, bank_transfer } = paymentMethodsOf(context.var.shop);
    return context.json({ data: { online: { paystack }, offline: { terminal, bank_transfer } } });
  })
  .put(
    '/integrations/settings/payments/customer-charge',
    body({ charge_customer: boolean().required(), channel: string().oneOf(channels).required(), enabled: boolean().required() }),
    (context) => {
      const methods = paymentMethodsOf(context.var.shop);
      const { channel, ...change } = context.req.valid('json');
      // Puts a new object in place of the old one. All three channels start out with the same
      // `method` object, so setting `enabled` on it directly would switch the others, too.
      methods[channel] = { ...methods[channel], ...change };
      // Read after the change, so the answer shows the new state of all channels.
      return context.json({
        data: { charge_customer: change.charge_customer, payment_settings: Object.fromEntries(channels.map((name) => [name, methods[name].enabled])) },
      });
    },
  );
