import { Hono } from 'hono';
import { string } from 'yup';
import { query } from '../strict';
import { matching, pageOf, paging, Table } from '../table';
import { perShop, type Env } from '../world';
import { sampleCustomers, type Customer } from './data';

export const customersOf = perShop((shop) => new Table<Customer>(sampleCustomers(shop.size.customers)));

const valid = string().oneOf(['true', 'false']);
const agrees = (asked: string | undefined, isValid: boolean) => asked === undefined || asked === String(isValid);

export const routes = new Hono<Env>()
  .get('/customers', query({ ...paging, email_valid: valid, sms_valid: valid }), (context) => {
    const { email_valid, sms_valid, ...asked } = context.req.valid('query');
    const found = matching(customersOf(context.var.shop).list(), asked.search, ['name', 'email', 'phone', 'handle'])
      .filter((customer) => agrees(email_valid, customer.email_valid) && agrees(sms_valid, customer.phone_valid));
    return context.json({ customers: pageOf(found, asked) });
  })
  .get('/customers/:id{[0-9]+}', (context) => context.json({ customer: customersOf(context.var.shop).get(context.req.param('id')) }));
