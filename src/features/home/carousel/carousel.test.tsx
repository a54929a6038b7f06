/*
 * Checks the carousel from the outside: the real component is rendered over a real state and a
 * back end with set answers, and the texts on the screen are read. The first tests cover which
 * cards appear, in what order and which one stays in front. The last group follows the report on
 * the year from the card to the way it is opened, with the calls that leave the app replaced by
 * ones that only take notes.
 */
import { Linking, StyleSheet, type ViewStyle } from 'react-native';
import * as browser from 'expo-web-browser';
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, later, press, pressBackButton, run, screen, show, signIn, signOut, wait } from '@/testing';
import { HomeCarousel } from './HomeCarousel';

/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const day = 86_400_000;
const report = { link: 'https://zavlo.example/report', expires_at: new Date(Date.now() + 365 * day).toISOString(), has_viewed: false };
const shop = { id: 7, wrapped: { zavlo_2024: report }, meta: { onBoard: { completed: true } } };
/**
 * In the order the cards are expected, which the names taken from it below depend on. The titles
 * go into a regular expression as they are, so one with a character such as "?" or "(" would have
 * to be escaped.
 */
const titles = ['Zavlo Terminal', 'Get 20% off new themes!', 'Zavlo Wrapped 2024 is Ready!', 'Track Orders, Drive Growth', 'Complete your KYC Registration'];
/**
 * The anchors let only a text that is a whole title match. The result is in the order of the tree,
 * so it also tells the order of the cards.
 */
const cards = () => screen.getAllByText(new RegExp(`^(${titles.join('|')})$`)).map(({ props }) => (props as { children: string }).children);

beforeEach(() => {
  backEnd({ '*': {} });
});

const [terminal, themes, year, orders, identity] = titles;
const onSale = { ...shop, meta: { ...shop.meta, themes_opt_in: true } };
// Each row gives the rights, the store record, the terminals and the expected titles. Staff get
// the same record and the same empty list of terminals as the first owner, so the cards they miss
// are missing because of who they are.
test.each([
  ['an owner without a terminal', null, onSale, [], [terminal, themes, year, orders, identity]],
  ['an owner with one', null, shop, [{ id: 3 }], [year, orders, identity]],
  ['staff', { orders: { view: true } }, onSale, [], [year, orders]],
  ['staff without news', { orders: { view: true } }, { ...shop, wrapped: {} }, [], [orders]],
])('%s sees the cards that concern them, the most urgent first', async (_, rights, record, terminals, expected) => {
  jest.setSystemTime(new Date('2026-02-21T10:00'));
  backEnd({ 'GET store/terminals': { data: terminals } });
  signIn(rights);
  dispatch(setStoreInfo(record), setAccountInfo({ id: 1 }));
  await show(<HomeCarousel />);
  expect(cards()).toEqual(expected);
});

// At 0 ms no card is held yet, so the late terminal card takes index 0 and is in front. After 1000
// ms "orders" is held and stays in front, although its index has moved to 1.
test.each([
  [0, terminal],
  [1000, orders],
])('a more urgent card that comes after %i ms leaves in front what could be read by then', async (pause, inFront) => {
  // Keeps the request open until `give`, so the test decides when the terminals are known.
  const answer = later();
  backEnd({ 'GET store/terminals': answer });
  dispatch(setStoreInfo({ id: 7 }), setAccountInfo({ id: 1 }));
  await show(<HomeCarousel />);
  await wait(pause);
  answer.give({ data: [] });
  await wait();
  // Climbs from the title to the root and takes the nearest style with a transform, which is the
  // card's own shift. Less than 1 away from 0 counts as in front. It expects translateX to be the
  // first entry of that transform.
  const isInFront = (title: string) => {
    const styles = [];
    for (let view = screen.getByText(title).parent; view; view = view.parent) styles.push(StyleSheet.flatten(view.props.style as ViewStyle | undefined));
    const [{ translateX }] = styles.find((style) => style?.transform)!.transform as [{ translateX: number }];
    return Math.abs(translateX) < 1;
  };
  expect(cards().filter(isInFront)).toEqual([inFront]);
});

test('an owner is asked to verify more only for the tier that was chosen', async () => {
  const verified = { id: 1, bvn_verified_at: '2026-01-01', nin_verified_at: '2026-01-01' };
  dispatch(setStoreInfo(shop), setAccountInfo(verified));
  await show(<HomeCarousel />);
  expect(screen.getByText('Upgrade your KYC to Tier 2')).toBeTruthy();
  // Only the chosen tier differs between the two records, so nothing else can explain why the card
  // goes.
  dispatch(setAccountInfo({ ...verified, desired_kyc_tier: '1' }));
  expect(screen.queryByText('Upgrade your KYC to Tier 2')).toBeNull();
});

describe('the report on the year', () => {
  /** What was opened, in order. */
  const opened = (hasApp = true, appOpens = true) => {
    const ways: string[] = [];
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(hasApp);
    // Notes the attempt before it fails, so a failed app and the browser that follows both show up
    // in `ways`.
    jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
      ways.push(`an app: ${address}`);
      if (!appOpens) throw new Error('No app');
    });
    jest.spyOn(browser, 'openBrowserAsync').mockImplementation(async (address) => {
      ways.push(`here: ${address}`);
      return { type: browser.WebBrowserResultType.OPENED };
    });
    return ways;
  };
  // Stops right after the second press, while the report is still waiting to be opened, so each
  // test can act within that time.
  const begin = async () => {
    dispatch(setStoreInfo(shop));
    await show(<HomeCarousel />);
    await press(/^Zavlo Wrapped 2024 is Ready!/);
    await press('Click Here To View');
  };

  test.each([
    [true, true, [`an app: ${report.link}`]],
    [false, true, [`here: ${report.link}`]],
    [true, false, [`an app: ${report.link}`, `here: ${report.link}`]],
  ])('opens after a moment; with an app for it: %p, which opens it: %p', async (hasApp, appOpens, expected) => {
    const ways = opened(hasApp, appOpens);
    await begin();
    // Nothing may open within 900 ms and it must have happened by 900 + 600 = 1500 ms, which
    // leaves room for the exact delay to change.
    await wait(900);
    expect(ways).toEqual([]);
    await wait(600);
    expect(ways).toEqual(expected);
    expect(asked()).toContain('settings/store');
    // Once the store record says the report was viewed, the card has to go without the page being
    // opened again.
    await run(() => dispatch(setStoreInfo({ ...shop, wrapped: { zavlo_2024: { ...report, has_viewed: true } } })));
    expect(screen.queryByText('Zavlo Wrapped 2024 is Ready!')).toBeNull();
  });

  test.each([
    ['thinks better of it', pressBackButton],
    ['signs out', async () => signOut()],
  ])('stays closed when the merchant %s', async (_, leave) => {
    const ways = opened();
    await begin();
    await leave();
    // Longer than the 1500 ms in which the report opens otherwise, so an opening that was not
    // called off would be caught.
    await wait(2000);
    expect([ways, asked().includes('settings/store')]).toEqual([[], false]);
  });
});
