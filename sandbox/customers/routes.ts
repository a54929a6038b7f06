/*
 * Answers the requests about customers, their groups and the contacts that a campaign cannot
 * reach. Each route checks its input with a schema, works on the shop's tables from records, and
 * sends whole records or pages of them. What was sent passes through fieldsOf, which adds the
 * fields that follow from it, and checkEmail comes before any write of a customer. The patterns
 * for ids admit digits only, so a path such as /customers/invalid-contacts is not taken for an id.
 * Apart from the shop, outside draws avatars, with the first four hex digits of the digest as
 * seed.
 */
import { Hono } from 'hono';
import { array, number, object, string, type InferType } from 'yup';
import { body, query, refuse, refuseField, text } from '../strict';
import { matching, pageOf, paging } from '../table';
import type { Env, Shop } from '../world';
import { addressFields, type Customer, type Group } from './data';
import { face } from './face';
import { customersIn, customersOf, EVERYONE, groupsOf } from './records';

/**
 * Values in a query are texts, so the filter is compared as "true" or "false" and not as a
 * boolean.
 */
const valid = string().oneOf(['true', 'false']);
/**
 * A filter that was not sent lets everybody through; "false" lets through only those whose flag is
 * false.
 */
const agrees = (asked: string | undefined, isValid: boolean) => asked === undefined || asked === String(isValid);

const address = object({
  type: string().oneOf(['BILLING', 'SHIPPING']).required(),
  default: number().oneOf([0, 1]).required(),
  country: string().nullable(),
  name: string(),
  first_name: text(),
  last_name: text(),
  street: text(),
  city: text(),
  state: text(),
  zip: text(),
  phone: text(),
  email: text(),
  alternative_phone: string(),
}).noUnknown();
const contact = {
  email: string(),
  phone: string(),
  handle: string(),
  notes: string(),
  name: string().nullable(),
  addresses: array(address).min(1).max(2),
  provider: string().oneOf(['instagram']),
  provider_id: string(),
  avatar: string().nullable(),
};
const contacts = object(contact);
/**
 * The later keys win: name, phone, handle and notes follow text() when a customer is added, but
 * the looser rules of contact when one is changed.
 */
const added = { ...contact, name: text(), phone: text(), handle: text(), notes: text() };

/** What was sent, as it stands in the record. The back end tries a new address or number and finds it good. */
function fieldsOf({ addresses, provider, provider_id, ...sent }: Partial<InferType<typeof contacts>>): Partial<Customer> {
  // Only what was sent may appear here, because change lays these fields over the record: a PUT
  // with just notes must leave the addresses and the validity flags alone. Spreading false or
  // undefined adds nothing. New addresses replace the list together with the billing and shipping
  // fields, which keeps the three in step. A social account needs both provider and provider_id.
  return {
    ...sent,
    ...(sent.email !== undefined && { email_valid: true }),
    ...(sent.phone !== undefined && { phone_valid: true }),
    ...(addresses && addressFields(addresses)),
    ...(provider && provider_id && { customer_social_credentials: [{ provider, provider_id }] }),
  };
}

/** An e-mail address belongs to one customer only. */
function checkEmail(shop: Shop, email: string | undefined, id?: string) {
  // An empty or absent address skips the search, so many customers may have none. The comparison
  // is exact, capitals included.
  const owner =
    email &&
    customersOf(shop)
      .list()
      .find((customer) => customer.email === email);
  // When a customer is added there is no id, and Number(undefined) is NaN, which equals no id: any
  // owner counts as another. On a change, customers may keep their own address.
  if (owner && owner.id !== Number(id)) refuseField('email', 'The email has already been taken.');
}

/**
 * The ground on which a new customer is laid, so that fields which were not sent still exist. It
 * must come before the sent fields in the spread, or it would blank them.
 */
const nobody: Omit<Customer, 'id' | 'created_at'> = {
  name: '',
  first_name: '',
  last_name: '',
  email: null,
  email_valid: false,
  phone: '',
  phone_valid: false,
  alternative_phone: null,
  handle: '',
  notes: '',
  avatar: null,
  address: { country: 'Nigeria' },
  ...addressFields([]),
  customer_social_credentials: [],
};

/**
 * Lists show how many members a group has, not their ids.
 */
const shown = ({ members, ...group }: Group) => ({ ...group, customers_count: members.length });
/** Those of the customers whom no e-mail or no text message would reach. */
function unreachable(customers: readonly Customer[], asked: Parameters<typeof pageOf>[1]) {
  // Somebody with neither a good address nor a good number stands in both lists. The counts are
  // taken from the full lists, before pageOf cuts out a page.
  const [emails, phones] = [
    customers.filter(({ email, email_valid }) => !email || !email_valid),
    customers.filter(({ phone, phone_valid }) => !phone || !phone_valid),
  ];
  return { invalidEmails: pageOf(emails, asked), invalidPhones: pageOf(phones, asked), invalidEmailsCount: emails.length, invalidPhonesCount: phones.length };
}

export const routes = new Hono<Env>()
  .get('/customers', query({ ...paging, email_valid: valid, sms_valid: valid, withCampaignParams: string().oneOf(['1']) }), (context) => {
    const { email_valid, sms_valid, withCampaignParams, ...asked } = context.req.valid('query');
    // A customer must match the search and both filters. The campaign figures below start from all
    // customers instead, whatever these filters left over.
    const found = matching(customersOf(context.var.shop).list(), asked.search, ['name', 'email', 'phone', 'handle']).filter(
      (customer) => agrees(email_valid, customer.email_valid) && agrees(sms_valid, customer.phone_valid),
    );
    return context.json({
      customers: pageOf(found, asked),
      ...(withCampaignParams && { campaignParams: unreachable(customersOf(context.var.shop).list(), asked) }),
    });
  })
  .post('/customers', body(added), (context) => {
    const { shop } = context.var;
    const sent = context.req.valid('json');
    // Checked before add, so that a taken address is refused while the table is still unchanged.
    checkEmail(shop, sent.email);
    const customer = customersOf(shop).add({ ...nobody, ...fieldsOf(sent) });
    return context.json({ success: true, customer });
  })
  .get('/customers/:id{[0-9]+}', (context) => context.json({ customer: customersOf(context.var.shop).get(context.req.param('id')) }))
  .put('/customers/:id{[0-9]+}', body(contact), (context) => {
    const { shop } = context.var;
    const sent = context.req.valid('json');
    checkEmail(shop, sent.email, context.req.param('id'));
    return context.json({ success: true, customer: customersOf(shop).change(context.req.param('id'), fieldsOf(sent)) });
  })
  .delete('/customers/:id{[0-9]+}', (context) => {
    customersOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  })
  .get('/v2/customers/groups', query(paging), (context) => {
    const { shop } = context.var;
    const asked = context.req.valid('query');
    // The group of everyone has no row in the table; it is made up for each answer, so its count
    // is always current. It travels apart from the others under "default", and a shop without
    // customers does not get it.
    const everyone = { id: EVERYONE, name: 'All customers', customers_count: customersOf(shop).list().length };
    return context.json({
      groups: pageOf(matching(groupsOf(shop).list(), asked.search, ['name']).map(shown), asked),
      default: everyone.customers_count > 0 ? [everyone] : [],
    });
  })
  .post('/customers/groups/addcustomers', body({ name: string().required(), customers: array(number().defined()).min(1).required() }), (context) => {
    const { shop } = context.var;
    const { name, customers } = context.req.valid('json');
    // One unknown id is enough to refuse the whole group; nothing is added in that case.
    if (
      customers.some(
        (id) =>
          !customersOf(shop)
            .list()
            .some((customer) => customer.id === id),
      )
    )
      refuse('One of these customers no longer exists.');
    groupsOf(shop).add({ name, members: customers });
    return context.json({ status: true });
  })
  .get('/customers/groups/:id{[0-9]+}', query(paging), (context) => {
    const { shop } = context.var;
    const id = Number(context.req.param('id'));
    // Looking up EVERYONE in the table would find no such group, so its members are gathered from
    // the customers here. For the others the stored ids give the count, and customersIn turns them
    // into records.
    const group =
      id === EVERYONE
        ? {
            id,
            name: 'All customers',
            members: customersOf(shop)
              .list()
              .map((customer) => customer.id),
          }
        : groupsOf(shop).get(id);
    return context.json({ group: { ...shown(group), customers: pageOf(customersIn(shop, [id]), context.req.valid('query')) } });
  })
  .delete('/customers/groups/:id{[0-9]+}', (context) => {
    if (Number(context.req.param('id')) === EVERYONE) refuse('This group belongs to every shop.');
    groupsOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  })
  .get('/customers/invalid-contacts', query({ ...paging, customerGroups: string() }), (context) => {
    const { shop } = context.var;
    // The groups come as JSON text within the query, such as "[10,12]". Without it, or with "[]",
    // all customers are looked at; id 1 in the list has the same effect through customersIn.
    const { customerGroups = '[]', ...asked } = context.req.valid('query');
    const groups = JSON.parse(customerGroups) as number[];
    return context.json(unreachable(groups.length > 0 ? customersIn(shop, groups) : customersOf(shop).list(), asked));
  });

/** Pictures of people by their e-mail address: it knows nobody, and gives a face of one colour. */
export const outside = new Hono<Env>().get('/avatar/:digest{[0-9a-f]+}', (context) =>
  context.body(face(Number.parseInt(context.req.param('digest').slice(0, 4), 16)), 200, { 'Content-Type': 'image/bmp', 'Cache-Control': 'max-age=3600' }),
);
