/*
 * Walks through the theme previews against a back end whose answers are set by method and path.
 * The tests open a route, press what a merchant would press, and compare the requests, messages
 * and screens that result. Activation, the sale, failed loads, themes the shop has already and
 * access are covered. Where order matters, answers come in turn or are held back until the test
 * gives them.
 */
import { setStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, goBack, inTurn, later, open, press, said, screen, sent, signIn, stack, status, used, wait, where } from '@/testing';

/**
 * The first two features differ only in case and a trailing space, yet the first test expects a
 * single pill for both.
 */
const theme = { id: 12, name: 'classic', slug: 'classic', price: '25000.00', features: ['FEATURED BRANDS', 'Featured brands ', 'Fast checkout'] };
const activate = 'POST themes/12/activate';
const lists = { 'GET themes': { data: [theme] }, 'GET themes/marketplace': { data: [] } };
const looks = { 'GET themes/12/view': theme, 'GET themes/marketplace/12': theme };

test('a theme of the shop is shown, changed on the web and put on the website', async () => {
  // Four answers for four presses: a refusal by status, a refusal in the body, a server error and
  // a success.
  backEnd({ ...looks, ...lists, [activate]: inTurn(status(422, { message: 'Not yet' }), { status: false, message: 'Nor now' }, status(500), {}) });
  // Counts how often the shop's own list was fetched, which shows whether an attempt led to a
  // reload.
  const loads = () => asked().filter((path) => path === 'themes').length;
  await open('MY_THEME_PREVIEW', { id: 12, item: theme });
  expect(screen.getAllByText('Coming soon')).toHaveLength(1);
  await press('Live Preview');
  await press('Customize');
  // Both addresses carry the theme's id: the preview as slug and id, classic_12, the editor as its
  // last part.
  expect(used().map(([, address]) => address)).toEqual([
    expect.stringMatching(/\?theme_key=classic_12$/),
    expect.stringMatching(/\/dashboard\/store\/customisation\/12$/),
  ]);
  // After a lost answer it may be there all the same.
  for (const count of [0, 0, 1, 2]) {
    // Clear refusals change nothing, so the count stays at 0 twice. The server error leaves the
    // outcome open and reloads, giving 1; the success reloads again, giving 2.
    await press('Apply');
    expect(loads()).toBe(count);
  }
  expect(said()).toEqual(['An error occurred / Not yet', 'An error occurred / Nor now', expect.stringMatching(/^Oops/), 'Theme is now Activated']);
  // No activation carries a body, and only the last one closes the preview.
  expect([sent(), stack()]).toEqual([Array.from({ length: 4 }, () => [activate]), ['HOME_TAB']]);
});

test('whoever goes back while a theme is put on the website stays there', async () => {
  // Held back, so that the merchant can leave the preview before the answer is there.
  const answer = later();
  backEnd({ ...looks, ...lists, [activate]: answer });
  await open('NEW_STORE_THEME');
  await open('MY_THEME_PREVIEW', { id: 12 });
  await press('Apply');
  await goBack();
  answer.give({});
  await wait();
  // The message names the theme here, as its page is no longer open, and the list stays on top.
  expect([said(), stack()]).toEqual([['Theme is now Activated / classic'], ['HOME_TAB', 'NEW_STORE_THEME']]);
});

test('a theme that was put on the website is the active one at once, however slow the line is', async () => {
  const old = { id: 3, name: 'aso rock', active: true };
  // The third load of the list is never answered. The first two still call the old theme active,
  // so the new state can't come from the back end.
  backEnd({ ...looks, 'GET themes': inTurn({ data: [old, theme] }, { data: [old, theme] }, later()), 'GET themes/marketplace': { data: [] }, [activate]: {} });
  await open('NEW_STORE_THEME');
  await open('MY_THEME_PREVIEW', { id: 12 });
  await press('Apply');
  // The order of the texts is the proof: 'Active' follows classic, and aso rock has lost it.
  expect(screen.getAllByText(/^(classic|aso rock|Active|New)$/).map(({ props }) => props.children as string)).toEqual(['classic', 'Active', 'aso rock', 'New']);
});

test('of two themes that are chosen one after the other, the last one stays on the website', async () => {
  const slow = later();
  const last = 'POST themes/13/activate';
  const other = { ...theme, id: 13 };
  backEnd({ ...looks, ...lists, 'GET themes/13/view': other, 'GET themes/marketplace/13': other, [activate]: slow, [last]: {} });
  await open('NEW_STORE_THEME');
  await open('MY_THEME_PREVIEW', { id: 12 });
  await press('Apply');
  await goBack();
  await open('MY_THEME_PREVIEW', { id: 13 });
  await press('Apply');
  // The second choice waits: only the first request is out until its answer has come. Sent side by
  // side, the two could arrive in the wrong order and leave the first theme active.
  expect(sent()).toEqual([[activate]]);
  slow.give({});
  await wait();
  expect(sent().at(-1)).toEqual([last]);
});

// The columns are the case, the time, what the theme has besides, the shop's settings and whether
// the sale is offered. The times have no offset and so are local: midnight at the start of 21
// February is in, midnight at the start of 28 February is out. The last three cases lie within
// those days and fail for another reason.
test.each<[string, string, object, object, boolean]>([
  ['before the sale', '2027-02-20T12:00', {}, { themes_opt_in: true }, false],
  ['on its first day', '2027-02-21T00:00', {}, { themes_opt_in: true }, true],
  ['on its last day', '2027-02-27T23:00', {}, { themes_opt_in: true }, true],
  ['after the sale', '2027-02-28T00:00', {}, { themes_opt_in: true }, false],
  ['of a shop that tries no new themes', '2027-02-25T00:00', {}, {}, false],
  ['that is bought', '2027-02-25T00:00', { has_purchased: true }, { themes_opt_in: true }, false],
  ['that every shop has', '2027-02-25T00:00', { slug: 'ZAVLO' }, { themes_opt_in: true }, false],
])('a theme %s', async (_, now, more, meta, isOffered) => {
  jest.setSystemTime(new Date(now));
  dispatch(setStoreInfo({ id: 7, meta }));
  backEnd(looks);
  // What the case adds is only on the item, not in the back end's answer, so the item has to count
  // for has_purchased and the slug.
  await open('MY_THEME_PREVIEW', { id: 12, item: { ...theme, ...more } });
  expect(screen.queryByText('Get 20% off new themes!') !== null).toBe(isOffered);
});

test('the sale leads to the purchase', async () => {
  jest.setSystemTime(new Date('2027-02-25T00:00'));
  dispatch(setStoreInfo({ id: 7, meta: { themes_opt_in: true } }));
  backEnd(looks);
  await open('MY_THEME_PREVIEW', { id: 12 });
  await press(/Get 20% off new themes!/);
  // The coupon field belongs to the purchase sheet, so finding it shows that the sheet has opened.
  expect(screen.getByLabelText('Coupon Code')).toBeOnTheScreen();
});

test('a theme that could not be loaded can’t be previewed, changed or bought, but tried again', async () => {
  backEnd({ 'GET themes/marketplace/12': inTurn(status(500), status(500), theme), 'GET themes/12/view': status(500) });
  await open('MY_THEME_PREVIEW', { id: 12 });
  // Time for the load to give up; before that the page would still be waiting.
  await wait(5000);
  await press('Live Preview');
  await press('Customize');
  expect(used()).toEqual([]);
  // The third answer brings the theme, so the retry at the end has something to show.
  backEnd({ 'GET themes/marketplace/12': inTurn(status(500), status(500), theme) });
  await open('MORE_THEME_PREVIEW', { id: 12 });
  await wait(5000);
  expect(screen.getByRole('button', { name: 'Live Preview' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Purchase Theme' })).toBeDisabled();
  await press('Try again');
  // The currency sign and the amount may be separate texts, hence the two alternatives.
  expect(screen.getAllByText(/^N$|25,000/).length).toBeGreaterThan(0);
});

test.each([{ has_purchased: true }, { slug: 'Zavlo' }])('a theme that the shop has is not sold again to a merchant who comes by a link: %j', async (more) => {
  jest.setSystemTime(new Date('2027-02-25T00:00'));
  dispatch(setStoreInfo({ id: 7, meta: { themes_opt_in: true } }));
  backEnd({ 'GET themes/marketplace/12': { ...theme, ...more }, 'GET themes/12/view': { ...theme, ...more } });
  await open('MORE_THEME_PREVIEW', { id: 12 });
  // The page for buying is replaced, not covered, so going back doesn't lead to it. The slug
  // counts whatever its case: 'Zavlo' here, 'ZAVLO' in the table of the sale.
  expect([stack(), where()[1]]).toEqual([['HOME_TAB', 'MY_THEME_PREVIEW'], { id: 12 }]);
  await open('MY_THEME_PREVIEW', { id: 12 });
  expect(screen.getByText('Apply')).toBeOnTheScreen();
  expect(screen.queryByText('Get 20% off new themes!')).toBeNull();
});

test('a theme that only the shop’s own list knows as bought is not sold again either', async () => {
  // The answers for the single theme don't say that it is bought; only the list does, and it is
  // loaded by opening the hub first.
  backEnd({ ...looks, 'GET themes': { data: [{ ...theme, has_purchased: true }] } });
  await open('NEW_STORE_THEME');
  await open('MORE_THEME_PREVIEW', { id: 12 });
  expect(where()).toEqual(['MY_THEME_PREVIEW', { id: 12 }]);
});

test.each(['NEW_STORE_THEME', 'STORE_THEME', 'MY_THEME_PREVIEW', 'MORE_THEME_PREVIEW'] as const)('%s is open to the owner, not to staff', async (route) => {
  backEnd({ ...looks, ...lists });
  await open(route, { id: 12 });
  expect(stack()).toEqual(['HOME_TAB', route]);
  // Even the right to manage products is not enough: the route ends at the home tab.
  signIn({ products: { view: true, manage: true } });
  await open(route, { id: 12 });
  expect(stack()).toEqual(['HOME_TAB']);
});

test.each(['MY_THEME_PREVIEW', 'MORE_THEME_PREVIEW'] as const)('%s closes without a theme', async (route) => {
  // An id that is not a number closes the screen instead of asking the back end for it.
  await open(route, { id: 'x' });
  expect(where()).toEqual(['HOME_TAB']);
});
