/*
 * Renders the two notices of the home page against a faked back end and checks when they show and
 * where a press leads. The first group presses on expired or expiring domains, whose details are
 * looked up before the domain is opened. The second follows a bank account through several visits
 * to the page, with the shop and the account put into the store by hand.
 */
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import { backEnd, dispatch, inTurn, later, noConnection, open, openBlank, press, said, screen, show, signIn, status, wait, where } from '@/testing';
import { DomainNotices } from './DomainNotices';
import { SettlementNotice } from './SettlementNotice';

describe('a domain that has expired, or soon does', () => {
  const lookUp = 'GET domain-integration/4/info';
  // Every id gets the same name, so the notice for one domain and the one for several differ by
  // count alone.
  const expired = (...ids: number[]) => dispatch(setStoreInfo({ id: 7, expired_domains: ids.map((id) => ({ id, domain_name: 'ada.ng' })) }));
  const one = /^Your domain \(ada\.ng\) has expired/;

  test.each([
    ['expired_domains', one],
    ['about_to_expire', /^Domain \(ada\.ng\) will expire in 0 days/],
  ])('is opened, as soon as it can be had: one of %s', async (list, one) => {
    // Three presses meet three answers: a refusal whose own message is shown, an answer without
    // `meta` that gives the general text, and one that names the domain and opens it.
    backEnd({ [lookUp]: inTurn(status(422, { message: 'Not now' }), {}, { meta: { id: 4, domain_name: 'ada.ng' } }) });
    dispatch(setStoreInfo({ id: 7, [list]: [{ id: 4, domain_name: 'ada.ng', domain_expires_at: '2026-01-01 10:00:00' }] }));
    await show(<DomainNotices />);
    await press(one);
    await press(one);
    expect(said()).toEqual(['Something went wrong / Not now', 'Something went wrong / Please try again']);
    await press(one);
    expect(where()).toEqual(['DOMAIN_DETAIL', { domain: { id: 4, domain_name: 'ada.ng' } }]);
  });

  test.each([
    ['elsewhere', 'ORDERS'],
    ['elsewhere and come back', 'HOME_TAB'],
  ] as const)('does not open once the merchant has gone %s', async (_, last) => {
    // Held back by hand, so that it arrives only after the merchant has moved on.
    const answer = later();
    backEnd({ [lookUp]: answer, '*': {} });
    expired(4);
    await show(<DomainNotices />);
    await press(one);
    await open('ORDERS');
    // Home is in front again when the answer comes, so looking at the current screen alone would
    // not be enough to pass.
    if (last === 'HOME_TAB') await openBlank(last);
    answer.give({ meta: { id: 4 } });
    await wait();
    expect(where()).toEqual([last]);
  });

  test.each([
    ['the owner renews it', undefined, 'click to renew'],
    ['staff read of it', { analytics: { view: true } }, 'see details'],
  ])('is found in the list when it is not the only one: %s', async (_, rights, link) => {
    if (rights) signIn(rights);
    expired(4, 5);
    await show(<DomainNotices />);
    await press(`Your domains have expired ${link}`);
    expect(where()).toEqual(['DOMAINS']);
  });
});

describe('a bank account in another name', () => {
  const check = 'GET settings/bank-account/match-kyc';
  const verified = { id: 1, bvn_verified_at: '2026-01-01', nin_verified_at: '2026-01-01' };
  const shop = { id: 7, meta: { onBoard: { completed: true } } };
  const notice = () => screen.queryByText('Update your bank details');
  const visit = async () => {
    backEnd({ '*': {} });
    await open('ORDERS');
    await open('HOME_TAB');
  };

  test('is told of at each visit until it is mended, and leads to what mends it', async () => {
    // Only the last answer is a match. The failed request and the answer without `data` must leave
    // the notice standing, with the message of the first answer still the one handed on.
    backEnd({ [check]: inTurn({ data: {}, message: 'Held by Musa' }, noConnection, { message: 'Nothing' }, { data: { match_status: 1 } }) });
    dispatch(setStoreInfo(shop));
    await show(<SettlementNotice />);
    expect(notice()).toBeNull();
    // The account comes later than the page.
    dispatch(setAccountInfo(verified));
    // Three looks but two visits: after the third look the notice is pressed instead of leaving.
    for (let visits = 0; visits < 3; visits += 1) {
      await wait();
      expect(notice()).not.toBeNull();
      if (visits < 2) await visit();
    }
    await press(/^Update your bank details/);
    expect(where()).toEqual(['BANK_ACCOUNT_ATTENTION', { message: 'Held by Musa' }]);
    await open('HOME_TAB');
    expect(notice()).toBeNull();
  });

  test.each([
    ['for staff', shop],
    ['before the shop is ready', { id: 7 }],
  ])('is no matter %s', async (_, record) => {
    if (record === shop) signIn({ analytics: { view: true } });
    // Both cases are told of no match, so the missing notice must come from the rights or from the
    // shop's state.
    backEnd({ [check]: { data: { match_status: false } } });
    dispatch(setStoreInfo(record), setAccountInfo(verified));
    await show(<SettlementNotice />);
    expect(notice()).toBeNull();
  });
});
