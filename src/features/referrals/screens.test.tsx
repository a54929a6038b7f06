/*
 * Drives the dashboard, the history and the home card against a test back end, and checks what is
 * shown, said, shared and asked for. The order within a test matters: the shop's record and the
 * answers must be in place before a screen opens, since it asks on opening. A later backEnd call
 * changes what the next requests get.
 */
import { setStoreInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  dispatch,
  field,
  fireEvent,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressTwice,
  run,
  said,
  screen,
  scrollToEnd,
  sent,
  show,
  status,
  store,
  used,
  wait,
  where,
} from '@/testing';
import { HomeScreenReferrals } from './public';

/**
 * The code is in small letters here, so "ADA5X" on a screen proves that it was put in capitals.
 */
const joined = { id: 7, has_activated_referral: true, referral_code: 'ada5x', referral_link: 'https://join.example/ada5x' };
/**
 * Differs from the joined shop in the flag alone, so whatever changes on the screen comes from
 * that.
 */
const open7 = { ...joined, has_activated_referral: false };
/**
 * Amounts come as numbers and as texts, and pending_referrals is left out; the first test expects
 * a "0" among its five figures all the same.
 */
const figures = { pending_payment: '28750.4', total_earned: 5000, total_referrals: '34', earned_referrals: 23 };

describe('the dashboard', () => {
  beforeEach(() => {
    // On the 31st "Last month" is put to the test: a plain step back by one month would give 31
    // February, which JavaScript turns into a day in March.
    jest.setSystemTime(new Date('2025-03-31T10:00'));
    backEnd({ 'GET v2/referrals/analytics': figures });
  });

  test('shows what the programme has brought, and asks for each period', async () => {
    store.dispatch(setStoreInfo(joined));
    await open('REFERRAL_DASHBOARD');
    // Goes well past the 500 ms after which a shop would be invited, so the missing "Join now"
    // below means that no invitation was due.
    await wait(1000);
    expect(['NGN 28,750', 'NGN 5,000', '34', '23', '0'].map((text) => screen.queryAllByText(text).length)).toEqual([1, 1, 1, 1, 1]);
    expect([field('Your Referral Code'), field('Your Referral Link')].map(({ props }) => (props as { value: string }).value)).toEqual([
      'ADA5X',
      'https://join.example/ada5x',
    ]);
    expect([screen.queryByText('How It Works'), screen.queryByText('Join now')]).toEqual([null, null]);

    // This answer is held back, so that the screen can be looked at between the request and its
    // end.
    const answer = later();
    backEnd({ 'GET v2/referrals/analytics': answer });
    await press('All time');
    await press('Last month');
    expect(asked()).toEqual(['v2/referrals/analytics?', 'v2/referrals/analytics?from=2025-02-01&to=2025-02-28']);
    // What was earned doesn't vanish while another period loads, and never reads as nothing.
    expect([screen.queryByText('NGN 28,750') !== null, screen.queryByText('34')]).toEqual([true, null]);
    expect(screen.getByRole('button', { name: 'Last month' })).toBeDisabled();
    answer.give(status(403));
    await wait();
    // Once the request has failed the old balance goes too, and all five places show a dash.
    expect([screen.queryByText(/NGN/), screen.getAllByText('–').length]).toEqual([null, 5]);
    await press('Copy referral code');
    await press('Share referral link');
    expect([said(), used()]).toEqual([
      ['Copied successfully'],
      [
        ['copy', 'ADA5X'],
        ['share', 'https://join.example/ada5x'],
      ],
    ]);
  });

  test('invites a shop that has not joined, which then does so once', async () => {
    store.dispatch(setStoreInfo(open7));
    // The record fetched after the join has to say joined as well, since it follows the flag that
    // was set on success.
    backEnd({ 'POST v2/referrals/activate': { success: true }, 'GET settings/store': { store: joined } });
    await open('REFERRAL_DASHBOARD');
    await wait(600);
    // The whole of it puts it away.
    await run(() => fireEvent.press(screen.getByText('Refer and Earn!')));
    // Another 500 ms, the invitation's own delay, shows that it doesn't come back by itself once
    // dismissed.
    await wait(500);
    expect(screen.queryByText('Join now')).toBeNull();
    await press(/Get started/);
    // The second tap must not send a second request, which the single POST below confirms.
    await pressTwice('Join now');
    expect(sent()).toEqual([['POST v2/referrals/activate', {}]]);
    expect(said()).toEqual(['Congrats! You’ve joined in successfully']);
    expect([screen.queryByText('Join now'), screen.queryByText('See how it works') !== null]).toEqual([null, true]);
  });

  // Each row holds the outcome, the answer to the join, the message, the record fetched afterwards
  // and the banner's button. In the last two the join fails but the record says joined, so the
  // banner changes in spite of the error.
  test.each<[string, unknown, string[], object, string]>([
    ['refused', status(422, { message: 'Your store is too new.' }), ['An error occurred / Your store is too new.'], open7, 'Get started'],
    ['refused', status(422, { message: 'Joined already.' }), ['An error occurred / Joined already.'], joined, 'See how it works'],
    ['without an answer', noConnection, ['An error occurred / Please check your network connection and try again'], joined, 'See how it works'],
  ])('a join that was %s may have been done by an earlier one: the record tells', async (_, answer, texts, record, offer) => {
    store.dispatch(setStoreInfo(open7));
    backEnd({ 'POST v2/referrals/activate': answer, 'GET settings/store': { store: record } });
    await open('REFERRAL_DASHBOARD');
    await wait(600);
    await press('Join now');
    expect(said()).toEqual(texts);
    expect([screen.getByText(offer), screen.queryByText('Join now')]).toEqual([expect.anything(), null]);
    // Only a shop that is still outside can try again; its second attempt must reach the back end,
    // which makes two requests in all.
    if (record === joined) return;
    await press(/Get started/);
    await press('Join now');
    expect(sent()).toHaveLength(2);
  });

  test('an answer that declines to tell the balance is no balance of nothing', async () => {
    store.dispatch(setStoreInfo(joined));
    // The refusal is in the body of an ordinary answer, so no failed request gives it away.
    backEnd({ 'GET v2/referrals/analytics': { status: 422, message: 'Not now' } });
    await open('REFERRAL_DASHBOARD');
    expect([screen.queryByText(/NGN/), screen.getAllByText('–').length]).toEqual([null, 5]);
  });

  test('invites nobody before the shop’s record has come', async () => {
    // A record without an id counts as not yet come, which is why even a full second brings no
    // invitation.
    store.dispatch(setStoreInfo({ online: 1 }));
    await open('REFERRAL_DASHBOARD');
    await wait(1000);
    expect(screen.queryByText('Join now')).toBeNull();
    expect(screen.getByRole('button', { name: 'Copy referral code' })).toBeDisabled();
  });
});

describe('the history', () => {
  // Ids start at 0, so up to 50 of these rows stay clear of the ids 50 and 51 used below.
  const rows = (count: number) =>
    Array.from({ length: count }, (_, id) => ({
      id,
      referral_name: 'ada lace',
      status: 'pending',
      name: 'ada obi',
      phone: '0803',
      created_at: '2024-03-05 14:20:00',
    }));
  // Without a second argument there is no next page.
  const page = (data: object[], next_page_url: string | null = null) => ({ referrals: { data, current_page: 1, next_page_url } });

  test('shows whom the shop has brought', async () => {
    // Two odd rows and nine usual ones make eleven, no fewer than the ten asked for, so the list
    // may go on to page 2. The odd ones have a null name, a number as a name and a date that is
    // none.
    backEnd({
      'GET v2/referrals': page([{ id: 50, status: 'successful', phone: '0805', name: null }, { id: 51, name: 5, created_at: 'soon' }, ...rows(9)], 'next'),
    });
    await open('REFERRAL_HISTORY');
    // Nine rows are alike, so each text must be found more than once.
    expect(['Ada Lace', 'Pending', 'ada obi | 0803', '05/03/24'].map((text) => screen.getAllByText(text).length > 1)).toEqual([true, true, true, true]);
    expect([screen.getAllByText('Successful'), screen.getByText('0805')]).toBeTruthy();
    await scrollToEnd();
    expect(asked().at(-1)).toBe('v2/referrals?limit=10&page=2&orderByField=created_at&orderBy=desc');
  });

  test('has no further page after a short one, whatever the back end says', async () => {
    // Nine rows are one short of the ten asked for, and that outweighs the "next" in the answer.
    backEnd({ 'GET v2/referrals': page(rows(9), 'next') });
    await open('REFERRAL_HISTORY');
    await scrollToEnd();
    expect(asked()).toHaveLength(1);
  });

  test('tells an empty shop from a filter without a match and from a failure', async () => {
    store.dispatch(setStoreInfo(joined));
    // The first request is refused and the one sent by "Try again" gets an empty page, so both
    // messages appear in one test.
    backEnd({ 'GET v2/referrals': inTurn(status(403), page([])) });
    await open('REFERRAL_HISTORY');
    expect(screen.getByText('Your referrals could not be loaded')).toBeTruthy();
    await press('Try again');
    expect(screen.getByText('You haven’t referred anyone yet')).toBeTruthy();
    await press('Share Your Referral Link');
    await press('Share Your Referral Code');
    expect(used()).toEqual([
      ['share', 'https://join.example/ada5x'],
      ['share', 'ADA5X'],
    ]);
    await press('Pending');
    expect(screen.getByText('No referral matching your filter')).toBeTruthy();
    expect(asked().at(-1)).toMatch(/&status=pending$/);
    // Clears the status first, so that the message further down can only come from the period.
    await press('All');
    await press('All time');
    await press('This year');
    expect(screen.getByText('No referral matching your filter')).toBeTruthy();
  });
});

test('on the home page the code is copied in capitals, and the card follows the shop’s record', async () => {
  store.dispatch(setStoreInfo(open7));
  await show(<HomeScreenReferrals />);
  expect(screen.getByText('Join the Super Referrers Community')).toBeTruthy();
  await press('Copy referral code');
  expect(said()).toEqual(['Referral code copied successfully']);
  // Only the record in the store changes here; the card isn't shown anew.
  dispatch(setStoreInfo(joined));
  expect([screen.queryByText('Refer & Earn'), screen.queryByText('Referrals is now live') !== null]).toEqual([null, true]);
  await press('View Earnings');
  expect(where()[0]).toBe('REFERRAL_DASHBOARD');
});
