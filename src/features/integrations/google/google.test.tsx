/*
 * Drives the Google pages through the app's own navigation and store, and checks what is shown,
 * where the merchant ends up and what the state holds. Google's page is replaced by a spy on
 * `openAuthSession` that answers with an address made from the one it was given. The connection
 * tests depend on time: they wait in steps to see when the status changes. Client ids are put into
 * `env` before each test and taken out after it.
 */
import * as authSession from '@/platform/authSession';
import * as browser from '@/platform/browser';
import { env } from '@/platform/env';
import { ZAVLO_BUSINESS_SECTORS } from '@/features/auth/constants';
import { setProducts } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { updateStoreInfo } from '@/state/settings/actions';
import { dispatch, field, goBack, open, press, pressBackButton, said, screen, show, stack, store, type, wait, where } from '@/testing';
import { setGMBConnectionStatus, setGMBOnboardingStatus } from '../state/actions';
import { GMBCustomPhoneInput } from './steps/GMBCustomPhoneInput';

/**
 * Twelve products, "Lace A" to "Lace L", each a day newer than the one before: A is from
 * 2024-03-10 and L from 2024-03-21. A has a quantity of 0.
 */
const products = Array.from({ length: 12 }, (_, index): ProductRecord => ({
  id: index + 1,
  title: `Lace ${String.fromCodePoint(65 + index)}`,
  quantity: index,
  created_at: `2024-03-${10 + index}`,
}));
/**
 * Keys the products by their place in the arguments, not by id, and lets null through so that an
 * empty record can be tried too.
 */
const keep = (...kept: (ProductRecord | null)[]) =>
  dispatch(setProducts(Object.fromEntries(kept.map((product, index) => [index, product])) as Record<string, ProductRecord>));
/**
 * Gives the last letter of each title in the order shown, so a whole list can be compared as one
 * word.
 */
const listed = () =>
  screen
    .getAllByText(/^Lace/)
    .map(({ props }) => String((props as { children: string }).children).at(-1))
    .join('');
const googleStatus = () => store.getState().integrations.gmb.status;

/**
 * Read once, before a test changes them, so that `afterEach` has the real values to put back.
 */
const { IOS_CLIENT_ID, ANDROID_CLIENT_ID } = env;
beforeEach(() => {
  // Changes `env` in place, because the code under test holds the same object.
  Object.assign(env, { IOS_CLIENT_ID: 'client', ANDROID_CLIENT_ID: 'client' });
});
afterEach(() => {
  Object.assign(env, { IOS_CLIENT_ID, ANDROID_CLIENT_ID });
});

test('the introduction is passed by going on, not by leaving', async () => {
  await open('GMB_ONBOARDING');
  // Leaving goes back to the integrations and keeps the status at 0, so the introduction can be
  // met again; going on sets it to 1.
  await press('Dismiss');
  expect([where(), store.getState().integrations.gmb.onboardingStatus]).toEqual([['INTEGRATIONS'], 0]);
  await open('GMB_ONBOARDING');
  await press('Continue');
  expect([where(), store.getState().integrations.gmb.onboardingStatus]).toEqual([['GMB_OVERVIEW'], 1]);
});

test('ten products at most are chosen, the newest to begin with', async () => {
  // The null stands for a record without a product; the list has to pass over it.
  keep(...products, null);
  await open('GMB_OVERVIEW');
  // Twelve products for ten places: the two oldest, A and B, are left out.
  expect(listed()).toBe('LKJIHGFEDC');
  // One that comes later is there to be chosen.
  keep(...products, { id: 13, title: 'Lace M', created_at: '2024-04-01' });
  // The second "Edit" belongs to the products; the first is the shop's.
  await press('Edit', { at: 1 });
  // Ten are chosen already, so an unchosen one can't be ticked, whether it is new like M or old
  // like B.
  expect(screen.getByRole('checkbox', { name: /Lace M/ })).toBeDisabled();
  await type('Search by products', 'Lace B');
  expect(screen.getByRole('checkbox')).toBeDisabled();
  await type('Search by products', '');
  // Taking K out leaves nine, which frees the place that B gets below.
  await press(/Lace K/);
  await type('Search by products', 'Lace B');
  await press(/Lace B/);
  // Each letter narrows what the ones before have left.
  await type('Search by products', 'L');
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  // The search heeds case: "lace" doesn't match "Lace B".
  await type('Search by products', 'lace');
  expect(screen.queryAllByRole('checkbox')).toHaveLength(0);
  await press('Close');
  // K is gone and B comes last by its date. M was never ticked, so being newest doesn't bring it
  // in.
  expect(listed()).toBe('LJIHGFEDCB');
});

/**
 * Answers as Google does after a yes: the `state` of the request comes back unchanged, with a code
 * beside it.
 */
const granted = (address: string) => `app:/back?state=${new URLSearchParams(address.split('?')[1]).get('state')}&code=4/abc`;

// Only the first answer counts as a yes. The last one carries a code as well, but its `state` of 1
// can't be the one sent, which is drawn from 1e8 upwards.
test.each<[string, (address: string) => string | undefined, boolean]>([
  ['grants it', granted, true],
  ['refuses', (address) => `app:/back?state=${new URLSearchParams(address.split('?')[1]).get('state')}&error=access_denied`, false],
  ['closes the page', () => undefined, false],
  ['is answered for somebody else', () => 'app:/back?state=1&code=4/abc', false],
])('Google is asked once; a merchant who %s', async (_, answer, isGranted) => {
  const ask = jest.spyOn(authSession, 'openAuthSession').mockImplementation(async (address) => answer(address));
  await open('GMB_OVERVIEW');
  await press('Submit');
  expect(ask.mock.calls[0]![0]).toMatch(/\?client_id=client&.*response_type=code&scope=[^&]*business\.manage&prompt=consent&access_type=offline/);
  // Right after the answer the notice is up for a yes, but the status is still null.
  expect([screen.queryByText('Connecting to Google') !== null, googleStatus()]).toEqual([isGranted, null]);
  // The notice has no way back.
  if (isGranted) await pressBackButton();
  await wait(3500);
  // The status changes between 3.5 and 5 seconds after the answer, so it is looked at on both
  // sides. A refusal changes nothing and shows no message.
  expect(googleStatus()).toBeNull();
  await wait(1500);
  expect([stack().at(-1), googleStatus(), said()]).toEqual(isGranted ? ['GMB_PENDING_VERIFICATION', 'pending', []] : ['GMB_OVERVIEW', null, []]);
});

test('a merchant whom a push has led elsewhere meanwhile stays there', async () => {
  jest.spyOn(authSession, 'openAuthSession').mockImplementation(async (address) => granted(address));
  await open('GMB_OVERVIEW');
  await press('Submit');
  // Opened while the notice is still waiting. The status must become pending all the same, but the
  // page must not be changed under the merchant.
  await open('GMB_STORE_IMAGES');
  await wait(5000);
  expect([where(), googleStatus()]).toEqual([['GMB_STORE_IMAGES'], 'pending']);
});

test.each([
  [null, true],
  ['disconnected', true],
  ['pending', false],
])('a profile that is %s can be asked for, with other products: %s', async (status, isOpen) => {
  dispatch(setGMBOnboardingStatus(1), setGMBConnectionStatus(status!));
  await open('GMB_OVERVIEW');
  // The shop's "Edit" link stays in each case; the one for the products goes together with
  // "Submit" while a request is pending.
  expect([screen.queryByRole('button', { name: 'Submit' }) !== null, screen.getAllByRole('link', { name: 'Edit' }).length]).toEqual([isOpen, isOpen ? 2 : 1]);
  // Opening the page must leave the stored status as it was.
  expect(store.getState().integrations.gmb).toEqual({ status, onboardingStatus: 1 });
});

test('the shop is shown as customers see it, and found by its whole name', async () => {
  // The ampersand would cut the search short after "Ada " if the name weren't encoded. The missing
  // address has to leave "Phone: " standing.
  dispatch(updateStoreInfo({ name: 'Ada & Sons', meta: { business_sector: ZAVLO_BUSINESS_SECTORS[2]!.value }, address: undefined }));
  // Both counts are given, to show that `stock` goes before `quantity`.
  keep({ ...products[0]!, stock: 3, quantity: 9 } as ProductRecord);
  await open('GMB_OVERVIEW');
  for (const text of [ZAVLO_BUSINESS_SECTORS[2]!.label, 'Phone: ', '3 in stock']) expect(screen.getByText(text)).toBeTruthy();
  const openInApp = jest.spyOn(browser, 'openInApp').mockResolvedValue(true);
  await open('GMB_VERIFICATION_SUCCESS');
  await press('View Profile');
  expect(openInApp.mock.calls[0]![0]).toMatch(/search\?q=Ada%20%26%20Sons$/);
});

test('without an id the app can’t ask', async () => {
  // Both ids are emptied, so the outcome doesn't hang on which of them the client is made from.
  Object.assign(env, { IOS_CLIENT_ID: '', ANDROID_CLIENT_ID: '' });
  await open('GMB_OVERVIEW');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
});

test('the steps lead on with nothing typed, and save nothing yet', async () => {
  // Each pair is a step and the page its "Next" leads to; together they are the whole chain up to
  // the overview.
  for (const [route, next] of [
    ['GMB_STORE_INFORMATION', 'GMB_STORE_LOCATION'],
    ['GMB_STORE_LOCATION', 'GMB_CONTACT_INFORMATION'],
    ['GMB_CONTACT_INFORMATION', 'GMB_STORE_IMAGES'],
    ['GMB_STORE_IMAGES', 'GMB_OVERVIEW'],
  ] as const) {
    await open(route);
    await press('Save');
    await press('Next');
    expect(where()).toEqual([next]);
  }
  // One message for each "Save", and none for "Next".
  expect(said()).toEqual(Array(4).fill('This feature is not available yet. Stay tuned...'));
});

test('a link is kept in its own field while its step is open', async () => {
  await open('GMB_CONTACT_INFORMATION');
  await type('Enter Whatsapp Link', 'wa.me/1');
  await press('Next');
  // The step before is still mounted below the new one, so its form has kept the text.
  await goBack();
  expect(['Whatsapp', 'Instagram'].map((name) => field(`Enter ${name} Link`).props.value as string)).toEqual(['wa.me/1', '']);
});

test('one phone number is reported as a text, several as a list', async () => {
  const onChange = jest.fn();
  await show(<GMBCustomPhoneInput addMore active onChange={onChange} />);
  await press('Add phone number');
  await type('Enter Phone Number', '0803', 1);
  await press('Remove phone number');
  // `flat` takes away only the list of arguments around each call. The calls are: mounted, a
  // number added, the second typed, the second removed.
  expect(onChange.mock.calls.flat()).toEqual(['', ['', ''], ['', '0803'], '']);
  expect(screen.queryByRole('button', { name: 'Remove phone number' })).toBeNull();
});
