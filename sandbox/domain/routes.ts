/*
 * Answers the requests about a shop's domains: searching, buying, connecting, renewing, publishing
 * and keeping DNS records. What costs money goes through a checkout that is handed a function, and
 * that function makes the change once the payment is done. The shop comes from the request's
 * context; the store number in the paths is matched but not read.
 */
import { Hono } from 'hono';
import { object, string } from 'yup';
import { checkout } from '../pages';
import { body, digits, query, refuse, text } from '../strict';
import { pageOf } from '../table';
import type { Env } from '../world';
import { addDomain, dnsOf, domainsOf, namesLike, paymentsOf, renew } from './records';

/**
 * Asks for at least one dot: "lace.ng" passes, "lace" doesn't.
 */
const name = () =>
  string()
    .matches(/^[\w-]+(\.[\w-]+)+$/)
    .required();
/**
 * The types a new record may have. A and CNAME are accepted only when a record is modified.
 */
const added = ['AAAA', 'ALIAS', 'CAA', 'MX', 'TXT'];
const host = {
  type: string().oneOf(added).required(),
  host_name: string().required(),
  address: string().required(),
  ttl: string().matches(/^\d+$/).required(),
};
const billing = object({ address: text(), state: text(), city: text(), zip_code: text() }).noUnknown().required();
const buyer = { domain: name(), first_name: string().required(), last_name: string().required(), email_address: string().required(), billing };
/**
 * Without a page, the name of a domain must be given, so the request always says which payments it
 * means.
 */
const payments = { page: digits(), filter_domain_name: string().when('page', { is: undefined, then: (filter) => filter.required() }) };

export const routes = new Hono<Env>()
  .get('/domain-integration/:store{[0-9]+}/domains', query({ page: digits(), limit: digits() }), (context) =>
    context.json({ data: pageOf(domainsOf(context.var.shop).list(), context.req.valid('query')).data }),
  )
  .get('/domain-integration/:id{[0-9]+}/info', (context) => context.json({ meta: domainsOf(context.var.shop).get(context.req.param('id')) }))
  .post('/domain-integration/:store{[0-9]+}/lookUp', body({ searchTerm: string().required() }), (context) => {
    const { searchTerm } = context.req.valid('json');
    // Checked here and not in the schema, so that a mistyped name gets this message as its answer.
    if (!name().isValidSync(searchTerm)) refuse('This is no name for a domain.');
    return context.json({ data: namesLike(searchTerm) });
  })
  .post('/domain-integration/:store{[0-9]+}/initiate_payment', body(buyer), (context) => {
    const { shop, world } = context.var;
    const { domain } = context.req.valid('json');
    // The price is looked up again rather than taken from the request. Names come back in lower
    // case and with the known endings only, so one with capitals or another ending isn't found and
    // is refused.
    const found = namesLike(domain).find(({ domainName }) => domainName === domain);
    if (!found?.isAvailable) refuse('This domain is no longer available.');
    // Prices are partly text, partly numbers, so they are compared as numbers.
    if (Number(found.price) === 0) {
      addDomain(shop, domain);
      return context.json({ data: { is_free: true } });
    }
    // The domain is added by the function passed along, not here; a checkout that is left unpaid
    // changes nothing.
    return context.json({ data: { is_free: false, authorization_url: checkout(world, `${domain}, one year`, () => addDomain(shop, domain, found.price)) } });
  })
  .post('/domain-integration/integrateExistingDomain', body({ domain_name: string().required() }), (context) => {
    const { domain_name } = context.req.valid('json');
    if (!name().isValidSync(domain_name)) refuse('This is no name for a domain.');
    if (
      domainsOf(context.var.shop)
        .list()
        .some((domain) => domain.domain_name === domain_name)
    )
      refuse('This domain is connected already.');
    // A price of 0 enters no payment. With can_manage_dns off, addDNSRecord refuses this domain.
    addDomain(context.var.shop, domain_name, 0, { can_manage_dns: false });
    return context.json({ data: { domain_name } });
  })
  // Of one domain, or a page of all.
  .get('/domain-integration/:store{[0-9]+}/payment_list', query(payments), (context) => {
    const { filter_domain_name, page } = context.req.valid('query');
    const all = paymentsOf(context.var.shop).list();
    // When both are sent, page wins and the name is ignored. The reversing below works on the new
    // array that filter makes, so the list it came from keeps its order.
    if (page !== undefined) return context.json({ data: pageOf(all, { page }).data });
    // The oldest first.
    return context.json({ data: all.filter(({ domain_name }) => domain_name === filter_domain_name).reverse() });
  })
  .post('/domain-integration/:id{[0-9]+}/initiate_renew', (context) => {
    const { shop, world } = context.var;
    // Reading the row first gives the id as a number, which renew asks for; the one in the path is
    // text.
    const { id, domain_name } = domainsOf(shop).get(context.req.param('id'));
    return context.json({ data: { authorization_url: checkout(world, `${domain_name}, one more year`, () => renew(shop, id)) } });
  })
  .post('/domain-integration/:store{[0-9]+}/:id{[0-9]+}/updateStoreUrl', body({}), (context) => {
    const { shop } = context.var;
    const { domain_name, is_live } = domainsOf(shop).get(context.req.param('id'));
    // Not an error answer but a normal one with status false, so the caller has to look at status.
    if (!is_live) return context.json({ status: false, message: 'This domain is not active yet.' });
    // Changes the shop's info in place, which is how the store's record comes to show the new
    // address.
    Object.assign(shop.info, { url: domain_name, url_link: `https://${domain_name}` });
    return context.json({ status: true });
  })
  .get('/domain-integration/:id{[0-9]+}/getDNSRecords', (context) => {
    // The id is taken from the row because the comparison below is strict, and the text from the
    // path would never equal a number.
    const { id } = domainsOf(context.var.shop).get(context.req.param('id'));
    const records = dnsOf(context.var.shop)
      .list()
      .filter(({ domainId }) => domainId === id);
    // The app knows records by host_id, as text; it is made from the row's id and comes back when
    // one is modified or deleted.
    return context.json({ data: { hosts: records.map((record) => ({ ...record, host_id: String(record.id) })) } });
  })
  .post('/domain-integration/:id{[0-9]+}/addDNSRecord', body(host), (context) => {
    const { id, can_manage_dns } = domainsOf(context.var.shop).get(context.req.param('id'));
    if (!can_manage_dns) refuse('The records of this domain are kept elsewhere.');
    // The app sends host_name, but the table keeps it as name, so the two are swapped on the way
    // in.
    const { host_name, ...record } = context.req.valid('json');
    dnsOf(context.var.shop).add({ ...record, name: host_name, domainId: id });
    return context.json({ status: true });
  })
  .post(
    '/domain-integration/:id{[0-9]+}/modifyDNSRecord',
    body({
      ...host,
      type: string()
        .oneOf([...added, 'A', 'CNAME'])
        .required(),
      host_id: string().required(),
    }),
    (context) => {
      // host_id says which row to change and is kept out of the fields that are written.
      const { host_id, host_name, ...record } = context.req.valid('json');
      dnsOf(context.var.shop).change(host_id, { ...record, name: host_name });
      return context.json({ status: true });
    },
  )
  .post('/domain-integration/:id{[0-9]+}/deleteDNSRecord', body({ host_id: string().required() }), (context) => {
    dnsOf(context.var.shop).remove(context.req.valid('json').host_id);
    return context.json({ status: true });
  });
