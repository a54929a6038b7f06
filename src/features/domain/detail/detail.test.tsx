import { setStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import {
  asked,
  backEnd,
  dispatch,
  field,
  inTurn,
  later,
  noConnection,
  open,
  openBlank,
  press,
  pressTwice,
  run,
  said,
  screen,
  sent,
  signIn,
  stack,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';
import { refreshDomains } from '../state/actions';

const record = { host_id: '501', type: 'A', name: '@', address: 'Hello', ttl: 14400 };
const dates = { registration_date: '2024-03-01 10:00:00', domain_expires_at: '2025-03-01 10:00:00', next_renewal_date: '' };
const domain = { id: 31, domain_name: 'ada.ng', is_live: true, can_manage_dns: true, ...dates };
const dns = 'GET domain-integration/31/getDNSRecords';
const payments = 'GET domain-integration/7/payment_list';
const show = (more = {}) => open('DOMAIN_DETAIL', { domain: { ...domain, ...more } });
const publish = 'POST domain-integration/7/31/updateStoreUrl';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation((text: string) => expect(text).toContain('Non-serializable values'));
  dispatch(setStoreInfo({ id: 7, url_link: 'https://ada.shop.example' }));
  backEnd({
    [dns]: { data: { hosts: [record] } },
    [payments]: { data: [{ domain_name: 'ada.ng', payment_date: dates.registration_date, amount: '15000.00' }, { amount: 1234567 }] },
  });
});

test.each<[string, object, string[], string[]]>([
  ['live', {}, ['Friday 1st March, 2024', 'N/A', 'Publish Domain', 'Add DNS record'], ['Renew Domain']],
  ['expired', { has_expired: true, should_renew: true }, ['Renew Domain', 'Next Billing Period'], ['Registered Date', 'Publish Domain']],
  [
    'pending, and its records are kept elsewhere',
    { is_live: false, can_manage_dns: false },
    ['Domain DNS Record'],
    ['Publish Domain', 'Add DNS record', 'Edit A record', 'Delete A record'],
  ],
  ['the shop’s own, with an odd date', { domain_name: 'ada.shop.example', next_renewal_date: 'soon' }, ['N/A'], ['Publish Domain']],
])('a domain that is %s', async (_, more, shown, missing) => {
  await show(more);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const name of missing) expect(screen.queryByText(name) ?? screen.queryByRole('button', { name })).toBeNull();
});

test('a domain is the owner’s: staff can read how it stands, and nothing more', async () => {
  backEnd({ 'GET domain-integration/7/domains': { data: [domain] } });
  const changes = () =>
    ['Renew Domain', 'Publish Domain', 'Add DNS record', 'Edit A record', 'Add a Domain', 'Edit Store URL'].filter(
      (name) => screen.queryByText(name) ?? screen.queryByRole('button', { name }),
    );
  const look = async () => {
    await open('DOMAINS');
    const inList = changes();
    await show({ should_renew: true });
    expect(screen.getByText('Domain DNS Record')).toBeTruthy();
    return [...inList, ...changes()];
  };
  expect(await look()).toEqual(['Add a Domain', 'Edit Store URL', 'Renew Domain', 'Publish Domain', 'Add DNS record', 'Edit A record']);
  signIn({ orders: { view: true, manage: true }, analytics: { view: true } });
  dispatch(setStoreInfo({ id: 7, url_link: 'https://ada.shop.example' }));
  expect(await look()).toEqual([]);
  for (const route of ['DOMAIN_SETUP', 'SEARCH_DOMAIN', 'DOMAIN_PROVIDER'] as const) {
    await open(route);
    expect(where()[0]).toBe('DOMAIN_DETAIL');
  }
});

test('payments stand the newest first; records that did not come are not taken for none, to which the first can be added', async () => {
  backEnd({ [dns]: inTurn(noConnection, { data: {} }, { status: 403, data: { hosts: [] } }, { data: { hosts: [] } }) });
  await show();
  for (let tries = 0; tries < 3; tries += 1) {
    expect([screen.getByText('The DNS records could not be loaded'), screen.queryByText('Add DNS record')]).toEqual([expect.anything(), null]);
    await press('Try again');
  }
  expect(screen.getByText('Add DNS record')).toBeTruthy();
  await press('History');
  expect(screen.getAllByText(/^N\d/).map(({ props }) => props.children as string)).toEqual(['N1,234,567', 'N15,000']);
});

test('a record that is refused stays as it was typed; saved, it is loaded again with the others', async () => {
  backEnd({ 'POST domain-integration/31/addDNSRecord': inTurn(status(422, { message: 'No such host' }), { status: true }) });
  await show();
  await press('Add DNS record');
  await press('Add DNS Record');
  expect(screen.getAllByText(/ is a required field$/)).toHaveLength(4);
  await press('Record Type');
  await press('TXT');
  await type('Host', '@');
  await type('Value', ' code ');
  // A keyboard that begins with a capital would spoil a code that is compared letter by letter.
  for (const label of ['Host', 'Value']) expect(field(label)).toHaveProp('autoCapitalize', 'none');
  await press('TTL');
  await press('Automatic');
  await press('Add DNS Record');
  expect(said()).toEqual(['Error occurred / No such host']);
  await press('Cancel');
  expect(said().at(-1)).toMatch(/^Discard Changes/);
  await press('Continue Editing');
  const before = asked().length;
  await press('Add DNS Record');
  expect(sent().at(-1)).toEqual(['POST domain-integration/31/addDNSRecord', { type: 'TXT', address: ' code ', host_name: '@', ttl: '14400' }]);
  expect(asked().slice(before)).toHaveLength(2);
  expect(screen.queryByRole('heading', { name: 'Add DNS Record' })).toBeNull();
});

test('a record that was added though the answer was lost is not added again', async () => {
  const added = { host_id: '502', type: 'TXT', name: '@', address: 'code', ttl: 14400 };
  const lost = inTurn({ data: { hosts: [record] } }, noConnection, noConnection, { data: { hosts: [record, added] } });
  backEnd({ [dns]: lost, 'POST domain-integration/31/addDNSRecord': noConnection });
  await show();
  await press('Add DNS record');
  for (const [field, choice] of [
    ['Record Type', 'TXT'],
    ['TTL', 'Automatic'],
  ] as const) {
    await press(field);
    await press(choice);
  }
  await type('Host', '@');
  await type('Value', 'code');
  const before = asked().length;
  await press('Add DNS Record');
  // It was looked for, and both lists load again.
  expect(asked().length - before).toBe(3);
  await press('Add DNS Record');
  expect([sent().length, screen.queryByRole('heading', { name: 'Add DNS Record' })]).toEqual([1, null]);
  expect(screen.getByText('TXT')).toBeTruthy();
});

test('an edit keeps a kind that can’t be chosen; a record is deleted once', async () => {
  const answer = later();
  const saved = later();
  backEnd({ 'POST domain-integration/31/modifyDNSRecord': saved, 'POST domain-integration/31/deleteDNSRecord': answer });
  await show();
  await press('Edit A record');
  await type('Value', '192.0.2.1');
  await press('Edit DNS Record');
  expect(sent()).toEqual([['POST domain-integration/31/modifyDNSRecord', { type: 'A', address: '192.0.2.1', host_name: '@', ttl: '14400', host_id: '501' }]]);
  // Asked too early: once it is saved there is nothing to discard.
  await press('Cancel');
  saved.give({});
  await wait(500);
  expect(screen.queryByText('Discard Changes')).toBeNull();
  await press('Delete A record');
  await pressTwice('Confirm');
  await press('Confirm');
  expect(sent().slice(1)).toEqual([['POST domain-integration/31/deleteDNSRecord', { host_id: '501' }]]);
  answer.give({});
  await wait(500);
  expect(screen.queryByText('Delete Record')).toBeNull();
});

test('a deletion closes its question however it ends; unless it was refused, the records load again', async () => {
  // They stay in sight though that fails.
  backEnd({
    [dns]: inTurn({ data: { hosts: [record] } }, noConnection),
    'POST domain-integration/31/deleteDNSRecord': inTurn(status(422, { message: 'In use' }), noConnection, {}),
  });
  await show();
  const reloads = [];
  for (let time = 0; time < 3; time += 1) {
    await press('Delete A record');
    const before = asked().length;
    await press('Confirm');
    await wait(500);
    expect(screen.queryByText('Delete Record')).toBeNull();
    reloads.push(asked().length - before);
  }
  expect([reloads, said()[0]]).toEqual([[0, 2, 2], 'Error occurred / In use']);
});

const published = {
  'GET settings/store': { store: { id: 7, url_link: 'https://ada.ng' } },
  'GET v2/products': { products: { data: [] } },
  'GET v1/orders': { orders: { data: [] } },
};
const confirm = async () => {
  await press('Publish Domain');
  await press('Yes, publish');
};

test('a publication that was not confirmed has failed, unless the shop’s record shows it', async () => {
  backEnd({ ...published, [publish]: inTurn(status(422, { message: 'Try later' }), {}) });
  await show();
  await confirm();
  await confirm();
  expect([where()[0], said()]).toEqual(['DOMAIN_DETAIL', ['Error occurred / Try later', 'An error occurred / An unknown error occurred']]);
  await press('OK');
  expect(screen.queryByText('Publish Domain')).toBeNull();
});

test('a published domain is the address of all that is shared, though the merchant has gone on meanwhile', async () => {
  const [refusal, slow] = [{ status: false, message: 'Not active yet' }, later()];
  backEnd({ ...published, 'GET domain-integration/7/domains': { data: [] }, [publish]: inTurn(refusal, { status: true }, slow) });
  await show();
  await confirm();
  expect(said()).toEqual(['An error occurred / Not active yet']);
  await press('OK');
  await confirm();
  expect(where()).toEqual(['UPDATE_URL_SUCCESS']);
  const before = asked().length;
  await open('UPDATE_URL_SUCCESS');
  await press('Done');
  // What is kept of answers carries the old address too: even the screen beneath reloads.
  expect(
    asked()
      .slice(before)
      .map((call) => call.replace(/\?.*/, '')),
  ).toEqual(expect.arrayContaining(['settings/store', 'v2/products', 'v1/orders', 'domain-integration/31/getDNSRecords']));
  expect([where()[0], screen.queryByText('Publish Domain')]).toEqual(['DOMAIN_DETAIL', null]);

  dispatch(setStoreInfo({ id: 7, url_link: '' }));
  await confirm();
  await open('DOMAINS');
  slow.give({ status: true });
  await wait();
  expect([stack().at(-1), asked().filter((call) => call === 'settings/store')]).toEqual(['DOMAINS', ['settings/store', 'settings/store']]);
});

const due = { ...domain, should_renew: true };
const info = 'GET domain-integration/31/info';

test('a renewal goes on at the gateway, in place of the domain, and is looked for when that was left', async () => {
  backEnd({
    ...published,
    'GET domain-integration/7/domains': { data: [] },
    [info]: inTurn({ meta: due }, { meta: due }, { meta: due }, { meta: domain }),
    'POST domain-integration/31/initiate_renew': inTurn(status(422, {}), { data: { authorization_url: 'https://pay.example/2' } }),
  });
  await show({ should_renew: true });
  await press('Renew Domain');
  expect(said()).toEqual(['Error occurred / An unknown error occurred']);
  await press('Renew Domain');
  expect([stack(), where()[1]]).toEqual([['HOME_TAB', 'PAYSTACK_PAYMENT_GATEWAY'], expect.objectContaining({ url: 'https://pay.example/2' })]);
  const { handleLeft, handleSuccess } = where()[1] as Record<string, () => void>;
  const before = asked().length;
  await run(handleLeft!);
  await wait(2000);
  const looks = ['domain-integration/31/info', 'domain-integration/31/info'];
  expect(asked().slice(before)).toEqual([...looks, 'domain-integration/7/domains?page=1&limit=15', 'settings/store']);
  dispatch(setStoreInfo({ id: 7, about_to_expire: [due, { id: 32 }] }));
  await run(handleSuccess!);
  // The home page says no more that it runs out, though the store's record may take its time.
  expect(getStoreDetails(store.getState()).about_to_expire).toEqual([{ id: 32 }]);
  await open('ACTIVITY_STATUS');
  await press('Continue');
  expect(stack()).toEqual(['HOME_TAB']);
});

test('a payment page that comes late doesn’t open over what the merchant has gone on to', async () => {
  const answer = later();
  backEnd({ [info]: { meta: due }, 'POST domain-integration/31/initiate_renew': answer });
  await show({ should_renew: true });
  await press('Renew Domain');
  await openBlank('DOMAINS');
  answer.give({ data: { authorization_url: 'https://pay.example/2' } });
  await wait();
  expect([stack(), said()]).toEqual([['HOME_TAB', 'DOMAIN_DETAIL', 'DOMAINS'], ['Nothing was paid yet / ada.ng']]);
});

test('a domain that was renewed meanwhile is not paid for again; without knowing that, nobody pays', async () => {
  dispatch(refreshDomains([due]));
  backEnd({ ...published, [info]: inTurn(status(500), { meta: domain }), 'GET domain-integration/7/domains': { data: [domain] } });
  await open('DOMAIN_DETAIL', { domain: due });
  await press('Renew Domain');
  await press('Renew Domain');
  expect([sent(), said()]).toEqual([[], [expect.stringMatching(/^The domain could not be renewed/), 'This domain is renewed already']]);
  expect(screen.queryByText('Renew Domain')).toBeNull();
});

test('a domain that was looked up is newer than the list', async () => {
  dispatch(refreshDomains([{ ...domain, should_renew: true }]));
  await show();
  expect(screen.queryByText('Renew Domain')).toBeNull();
});

test('opened without a domain the screen closes', async () => {
  await open('DOMAIN_DETAIL', { domain: 'ada.ng' });
  expect(where()).toEqual(['HOME_TAB']);
});
