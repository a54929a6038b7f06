/*
 * Runs the theme hub against a faked back end: which themes each tab lists and in what order,
 * where taps lead, and when the hub changes tabs by itself. The two lists overlap in one theme,
 * which shows whether owned themes are kept out of the offer. The last test covers the
 * introduction sheet on its own, since the hub doesn't open it.
 */
import { createRef } from 'react';
import type { SheetRef } from '@/components/overlays/Sheet';
import { setAccountInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, goBack, inTurn, later, noConnection, open, press, run, screen, sent, show, stack, status, wait, where } from '@/testing';
import { NewThemesIntroModal } from './NewThemesIntroModal';

/**
 * The active theme comes second here, so the order that the first test expects can't simply be
 * that of the answer.
 */
const own = [
  { id: 1, name: 'zavlo' },
  { id: 3, name: 'aso rock', active: true },
];
/**
 * Id 3 is also in the shop's own list and has to disappear from the offer whenever that list is
 * known and holds it.
 */
const market = [
  { id: 2, name: 'circuit', category: 'electronics' },
  { id: 3, name: 'aso rock', category: 'fashion' },
  { id: 4, name: 'adire', category: 'fashion' },
];
/**
 * Reads the theme names from the screen in the order in which they are drawn, whichever tab is
 * open.
 */
const names = () => screen.getAllByText(/^(zavlo|aso rock|circuit|adire)$/).map(({ props }) => props.children as string);
const answers = { 'GET themes': { data: own }, 'GET themes/marketplace': { data: market } };

test('the shop’s own themes stand apart from those that it can buy, the active one first', async () => {
  backEnd(answers);
  await open('NEW_STORE_THEME');
  expect([names(), screen.getAllByText(/^(Active|New)$/).map(({ props }) => props.children as string)]).toEqual([
    ['aso rock', 'zavlo'],
    ['Active', 'New'],
  ]);
  await press('More Themes');
  expect(names()).toEqual(['circuit', 'adire']);
  // Two themes of the market are in fashion, 3 and 4; the shop has 3, which leaves adire.
  await press('Fashion');
  expect(names()).toEqual(['adire']);
  await press(/adire/);
  expect(where()).toEqual(['MORE_THEME_PREVIEW', { id: 4 }]);
  // The hub was opened without an `index`, so coming back into view resets neither the tab nor the
  // chosen category.
  await goBack();
  expect(names()).toEqual(['adire']);
  await press('My Themes');
  await press(/aso rock/);
  // The preview gets the untouched record of the answer, not what `readTheme` made of it.
  expect(where()).toEqual(['MY_THEME_PREVIEW', { id: 3, item: own[1] }]);
});

test('a shop without themes is led to those that it can buy, also when it looks elsewhere meanwhile', async () => {
  backEnd({ ...answers, 'GET themes': { data: [] } });
  await open('NEW_STORE_THEME', { index: '0' });
  expect(screen.getByText("Checkout 'More Themes' tab.")).toBeTruthy();
  await press('More Themes');
  await press('My Themes');
  // As long as the hub's pause for a shop without themes. Its timer isn't cancelled by changing
  // tabs, so it switches to the market although My Themes was pressed last. With nothing owned,
  // all three themes are on offer.
  await wait(2000);
  expect(names()).toEqual(['circuit', 'aso rock', 'adire']);
});

test('themes that could not be loaded are no shop without themes', async () => {
  // Two failures are followed by an empty list. The first two are used up without a press, as the
  // count below shows, and 'Try again' fetches the third.
  backEnd({ 'GET themes': noConnection, 'GET themes/marketplace': inTurn(status(500), status(500), { data: [] }) });
  await open('NEW_STORE_THEME', { index: '1' });
  await wait(5000);
  expect(asked().filter((path) => path === 'themes/marketplace')).toHaveLength(2);
  await press('Try again');
  expect(screen.getByText('More themes coming soon')).toBeTruthy();
  // The failed request for the shop's own themes must neither start the switch to the market nor
  // close the screen.
  expect(stack()).toEqual(['HOME_TAB', 'NEW_STORE_THEME']);
});

test('a theme that the shop has is not on offer, though its own ones were left before they came', async () => {
  const late = later();
  backEnd({ ...answers, 'GET themes': late });
  await open('NEW_STORE_THEME');
  expect(screen.queryByText("Checkout 'More Themes' tab.")).toBeNull();
  await press('More Themes');
  // Not even until they come: the others would move under the finger.
  expect([screen.queryByText('aso rock'), screen.queryByText('More themes coming soon')]).toEqual([null, null]);
  // Only now is it known that the shop has id 3, so the other two can be shown without one of them
  // being taken away later.
  late.give({ data: own });
  await wait();
  expect(names()).toEqual(['circuit', 'adire']);
});

test('opened for the shop’s own themes, it shows them again after each look at another', async () => {
  backEnd(answers);
  await open('NEW_STORE_THEME', { index: '0' });
  await press('More Themes');
  await press(/adire/);
  await goBack();
  // With `index` '0' the focus effect sets the first tab again on return, unlike in the first
  // test.
  expect(names()).toEqual(['aso rock', 'zavlo']);
});

test('whoever has closed the introduction of new themes has seen it', async () => {
  backEnd({ 'POST set/appflags': { status: true }, '*': {} });
  dispatch(setAccountInfo({ id: 1, name: 'Ada' }));
  const introduction = createRef<SheetRef>();
  await show(<NewThemesIntroModal ref={introduction} />);
  await run(() => introduction.current?.open());
  await wait(2000);
  // Opening the sheet reports nothing, even after two seconds; the flag goes out after it has been
  // closed.
  expect(sent()).toEqual([]);
  await press('Close');
  await wait(2000);
  expect(sent()).toMatchObject([['POST set/appflags', { mobile_updates: { new_themes_modal: { status: 'viewed' } } }]]);
});
