import { setStoreInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  dispatch,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  openBlank,
  press,
  said,
  screen,
  sent,
  stack,
  status,
  type,
  used,
  wait,
  where,
} from '@/testing';

const connect = 'POST domain-integration/integrateExistingDomain';
const reached = () => screen.getByRole('progressbar').props['aria-valuenow'] as number;

test('a domain from elsewhere is connected under its "www." name', async () => {
  jest.spyOn(console, 'warn').mockImplementation((text: string) => expect(text).toContain('Non-serializable values'));
  dispatch(setStoreInfo({ id: 7 }));
  backEnd({
    [connect]: inTurn(status(422, { message: 'Connected already' }), { data: {} }, { data: { domain_name: 'www.ada.ng' } }),
    'GET domain-integration/7/domains': { data: [] },
    'GET settings/store': { store: { id: 7 } },
  });
  await open('DOMAIN_SETUP');
  await press(/^Connect to a domain/);
  await open('DOMAIN_PROVIDER');
  await type('Preferred Store Website', 'ada');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await type('Preferred Store Website', ' ada.ng');
  await press('Continue');
  await open('CONNECT_DOMAIN');
  await press('Copy');
  expect([used(), said()]).toEqual([[['copy', '192.0.2.10']], ['Record copied successfully']]);
  await press('Continue');
  await open('DNS_RECORDS');
  expect(reached()).toBe(2);
  await press('Connect Domain');
  expect([said().at(-1), reached()]).toEqual(['Error occurred / Connected already', 3]);
  await press('Connect Domain');
  expect(stack().at(-1)).toBe('DNS_RECORDS');
  await openBlank('DOMAINS');
  await goBack();
  expect(reached()).toBe(2);
  await press('Connect Domain');
  expect(sent()).toEqual(Array.from({ length: 3 }, () => [connect, { domain_name: 'www.ada.ng' }]));
  await open('ACTIVITY_STATUS');
  await press('Continue');
  expect(stack()).toEqual(['HOME_TAB', 'DOMAINS']);
});

test('a domain that is connected while the merchant does something else only joins the list', async () => {
  const answer = later();
  dispatch(setStoreInfo({ id: 7 }));
  backEnd({ [connect]: answer, 'GET domain-integration/7/domains': { data: [] }, 'GET settings/store': { store: { id: 7 } } });
  await open('DNS_RECORDS', { domain: 'www.ada.ng' });
  await press('Connect Domain');
  await openBlank('CUSTOMERS');
  answer.give({ data: { domain_name: 'www.ada.ng' } });
  await wait();
  expect([stack().at(-1), asked().length]).toEqual(['CUSTOMERS', 2]);
});

test('a domain that was connected though the answer was lost is not refused as a second one', async () => {
  jest.spyOn(console, 'warn').mockImplementation((text: string) => expect(text).toContain('Non-serializable values'));
  dispatch(setStoreInfo({ id: 7 }));
  const domains = inTurn({ data: [] }, { data: [] }, { data: [{ id: 1, domain_name: 'ada.ng' }] });
  backEnd({ [connect]: noConnection, 'GET domain-integration/7/domains': domains, 'GET settings/store': { store: { id: 7 } } });
  await open('DNS_RECORDS', { domain: 'www.ada.ng' });
  await press('Connect Domain');
  expect([where()[0], asked().includes('settings/store')]).toEqual(['DNS_RECORDS', true]);
  await press('Connect Domain');
  expect(sent()).toHaveLength(1);
  expect(where()).toMatchObject(['ACTIVITY_STATUS', { activityInformation: 'You’ve successfully added a new domain' }]);
});

test.each(['CONNECT_DOMAIN', 'DNS_RECORDS'] as const)('%s closes without a domain', async (route) => {
  await open(route);
  expect(stack()).toEqual(['HOME_TAB']);
});
