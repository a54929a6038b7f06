import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  dispatch,
  events,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressBackButton,
  pressTwice,
  said,
  screen,
  sent,
  stack,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';

const pay = 'POST domain-integration/7/initiate_payment';
const reloaded = ['domain-integration/7/domains?page=1&limit=15', 'settings/store'];
const shop = { id: 7, name: 'Ada Fabrics', address: { street: '1 Marina', state: 'Lagos', city: 'Ikeja' } };
const lists = { 'GET domain-integration/7/domains': { data: [] }, 'GET settings/store': { store: shop } };
const show = (price: unknown) => open('DOMAIN_CHECKOUT', { domain: { domainName: 'ada.ng', price } });

// Callers hand their functions on in memory, on purpose.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation((text: string) => expect(text).toContain('Non-serializable values'));
  dispatch(setStoreInfo(shop), setAccountInfo({ name: 'Ada Obi', email: 'ada@x.ng' }));
});

test('the payment starts once, keeps what was typed after a refusal and goes on at the gateway', async () => {
  const answer = later();
  backEnd({ ...lists, [pay]: inTurn(status(422, { message: 'Taken' }), answer) });
  await open('SEARCH_DOMAIN');
  await show('15000.00');
  await type('City', 'Yaba');
  expect(field('Email Address')).toHaveProp('editable', false);
  await press('Make Payment');
  expect([said(), field('City').props.value]).toEqual([[], 'Yaba']);
  await pressTwice('Make Payment');
  const billing = { address: '1 Marina', state: 'Lagos', city: 'Yaba', zip_code: '' };
  const body = { domain: 'ada.ng', first_name: 'Ada', last_name: 'Obi', email_address: 'ada@x.ng', billing };
  expect([sent(), events()]).toEqual([
    [
      [pay, body],
      [pay, body],
    ],
    [],
  ]);
  answer.give({ data: { authorization_url: 'https://pay.example/1', is_free: false } });
  await wait();
  expect(stack()).toEqual(['HOME_TAB', 'SEARCH_DOMAIN', 'PAYSTACK_PAYMENT_GATEWAY']);
  expect(where()[1]).toMatchObject({ url: 'https://pay.example/1' });
  expect(events()).toEqual(['mixpanel', 'customerIo'].map((service) => [service, 'zavlo_domain_subscription', expect.objectContaining({ domain: 'ada.ng' })]));
  // The payment is booked seconds after its page was left.
  backEnd({ ...lists, 'GET domain-integration/7/domains': inTurn({ data: [] }, { data: [{ id: 1, domain_name: 'ada.ng' }] }) });
  const before = asked().length;
  await open('PAYSTACK_PAYMENT_GATEWAY');
  await goBack();
  await wait(10_000);
  expect([asked().slice(before), store.getState().domain.domains.length]).toEqual([[reloaded[0], reloaded[0]], 1]);
});

test('a free domain is claimed, and the back button leads to the domains, not to a second claim', async () => {
  backEnd({ ...lists, [pay]: { data: { is_free: true } } });
  await show('0.50');
  await press('Claim, Free Domain');
  // At once: the merchant may have gone elsewhere.
  expect(asked()).toEqual(reloaded);
  await open('ACTIVITY_STATUS');
  expect(screen.getByText('Connection in Progress...')).toBeTruthy();
  await pressBackButton();
  expect([stack(), sent().length, asked()]).toEqual([['HOME_TAB', 'DOMAINS'], 1, [...reloaded, ...reloaded]]);
});

test.each([
  ['at once', 0],
  ['by the next try', 2],
])('a claim that went through, though its answer was lost, is found %s and not made again', async (_, failures) => {
  // The list reloads behind the form, too.
  const domains = inTurn(...Array.from({ length: failures }, () => noConnection), { data: [{ id: 1, domain_name: 'ada.ng' }] });
  backEnd({ ...lists, 'GET domain-integration/7/domains': domains, [pay]: noConnection });
  await show(0);
  await press('Claim, Free Domain');
  if (failures > 0) await press('Claim, Free Domain');
  expect([sent().length, where()[0]]).toEqual([1, 'ACTIVITY_STATUS']);
});

test('a domain that was paid for meanwhile is not sold again; without knowing that, nobody pays', async () => {
  backEnd({ ...lists, 'GET domain-integration/7/domains': inTurn(noConnection, { data: [{ id: 1, domain_name: 'www.ada.ng' }] }) });
  await show(15000);
  await press('Make Payment');
  expect([sent(), said()]).toEqual([[], [expect.stringMatching(/^The payment could not be started/)]]);
  await press('Make Payment');
  expect([sent(), where()[0]]).toEqual([[], 'ACTIVITY_STATUS']);
});

test.each([
  ['without its data', {}],
  ['without a way on', { data: { is_free: true } }],
])('an answer %s opens nothing', async (_, answer) => {
  backEnd({ ...lists, [pay]: answer });
  await show(15000);
  await press('Make Payment');
  expect([where()[0], said()]).toEqual(['DOMAIN_CHECKOUT', []]);
  await wait(1000);
  await press('Make Payment');
  expect(sent()).toHaveLength(2);
});

test.each([
  [undefined, 'Email is required'],
  ['ada', 'Invalid email'],
])('with the e-mail address %s nothing is sent', async (email, words) => {
  dispatch(setAccountInfo({ name: 'Ada Obi', email }));
  await show(15000);
  await press('Make Payment');
  expect(screen.getByText(words)).toBeTruthy();
  expect(sent()).toEqual([]);
});

test('a shop that is not known yet buys nothing; the price is named before', async () => {
  dispatch(setStoreInfo({}));
  await show('15000.00');
  await press('About billing');
  expect(screen.getByText('You will be billed N15,000 once every year')).toBeTruthy();
  await pressBackButton();
  await type('First Name', 'Ada');
  await press('Make Payment');
  expect(sent()).toEqual([]);
});

test('opened without a domain the screen closes', async () => {
  await open('DOMAIN_CHECKOUT', { domain: 'ada.ng' });
  expect(where()).toEqual(['HOME_TAB']);
});
