/*
 * Drives the search screen as a merchant would, against a faked back end. Answers are held back or
 * queued to show which one counts, what stays on the screen after a failure, and how a purchase
 * changes the offers.
 */
import { setStoreInfo } from '@/state/settings/actions';
import { backEnd, dispatch, field, inTurn, later, open, press, run, screen, sent, status, type, wait, where } from '@/testing';
import { refreshDomains } from '../state/actions';

const lookUp = 'POST domain-integration/7/lookUp';
/**
 * A "!" at the end marks a name as taken: "ada.ng!" answers with ada.ng and isAvailable false.
 */
const found = (...names: string[]) => ({
  data: names.map((name) => ({ domainName: name.replace('!', ''), price: '15000.50', isAvailable: !name.endsWith('!') })),
});
const search = (text: string) => type('Search for a domain name', text);
const verdict = () => screen.queryByText(/available!/)?.props.children;
const isSearching = () => screen.queryByLabelText('Searching') !== null;

// Without a shop id the hook sends no search at all.
beforeEach(async () => {
  dispatch(setStoreInfo({ id: 7 }));
  await open('SEARCH_DOMAIN');
});

test('only what may be a domain is looked up, bare, and the newest answer counts', async () => {
  const [slow, quick] = [later(), later()];
  backEnd({ [lookUp]: inTurn(slow, quick) });
  for (const text of ['www.ab', 'Ada Lace', 'ada.', 'ada.n', 'ada']) await search(text);
  expect([sent(), screen.queryByText('Add an ending to search, as in ada.com')]).toEqual([[], expect.anything()]);
  await search('https://www.Ada.ng');
  await search('https://www.Ada.ngo');
  expect(sent()).toEqual([
    [lookUp, { searchTerm: 'Ada.ng' }],
    [lookUp, { searchTerm: 'Ada.ngo' }],
  ]);
  expect(isSearching()).toBe(true);
  quick.give(found('ada.com', 'ada.ngo'));
  await wait();
  // The older question was aborted by the newer one, so late.ng must not show up.
  slow.give(found('late.ng'));
  await wait();
  // The verdict's name comes first, then the offers, with the exact match moved ahead of ada.com.
  expect(screen.getAllByText(/^ada/).map(({ props }) => props.children as string)).toEqual(['ada.ngo', 'ada.ngo', 'ada.com']);
  expect([verdict(), isSearching()]).toEqual([' is available!', false]);
  expect(screen.getAllByText('N15000/year')).toHaveLength(2);
  await press('Buy', { at: 1 });
  expect(where()).toEqual(['DOMAIN_CHECKOUT', { domain: { domainName: 'ada.com', price: '15000.50', isAvailable: true } }]);
});

test('a name that is taken says so above the others; a failure and a shortened name stop the search and keep what was offered', async () => {
  const late = later();
  backEnd({ [lookUp]: inTurn(found('ada.ng!', 'ada.com'), late, status(422), {}, found('ada.org!')) });
  await search('ada.ng');
  expect([verdict(), screen.queryByText('ada.com')]).toEqual([' is not available!', expect.anything()]);
  await search('ada.org');
  expect([verdict(), isSearching()]).toEqual([undefined, true]);
  // One letter is no ending: this stops the running search and sends nothing, so the queued 422 is
  // left for "ada.or" and the empty answer for "ada.store".
  await search('ada.o');
  expect(isSearching()).toBe(false);
  late.give(found('ada.org'));
  await wait();
  for (const text of ['ada.or', 'ada.store']) {
    await search(text);
    expect([verdict(), isSearching(), screen.queryByText('ada.com')]).toEqual([undefined, false, expect.anything()]);
  }
  // An answer with nothing to buy is still an answer, and clears the old offers.
  await search('ada.org');
  expect([verdict(), screen.queryByText('Available Domains')]).toEqual([' is not available!', null]);
  expect(field('Search for a domain name')).toHaveProp('value', 'ada.org');
});

test('a name that was paid for meanwhile is not sold again', async () => {
  backEnd({ [lookUp]: found('ada.ng', 'ada.com') });
  await search('ada.ng');
  // No new search is needed: the offers are worked out again when the shop's own domains change.
  await run(() => dispatch(refreshDomains([{ id: 1, domain_name: 'ada.ng' }])));
  expect([verdict(), screen.getAllByRole('button', { name: 'Buy' }).length]).toEqual([' is not available!', 1]);
});
