import { Linking } from 'react-native';
import * as browser from 'expo-web-browser';
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, inTurn, press, pressBackButton, run, screen, show, signIn, wait } from '@/testing';
import { HomeCarousel } from './HomeCarousel';

const day = 86_400_000;
const report = { link: 'https://zavlo.example/report', expires_at: new Date(Date.now() + 365 * day).toISOString(), has_viewed: false };
const shop = { id: 7, wrapped: { zavlo_2024: report }, meta: { onBoard: { completed: true } } };
const titles = ['Zavlo Terminal', 'Get 20% off new themes!', 'Zavlo Wrapped 2024 is Ready!', 'Track Orders, Drive Growth', 'Complete your KYC Registration'];
const cards = () => screen.getAllByText(new RegExp(`^(${titles.join('|')})$`)).map(({ props }) => (props as { children: string }).children);

beforeEach(() => {
  jest.clearAllMocks();
  backEnd({ '*': {} });
});

test('the cards are those that concern the merchant, the most urgent first', async () => {
  const [terminal, themes, year, orders, identity] = titles;
  const onSale = { ...shop, meta: { ...shop.meta, themes_opt_in: true } };
  jest.setSystemTime(new Date('2026-02-21T10:00'));
  backEnd({ 'GET store/terminals': inTurn({ data: [] }, { data: [{ id: 3 }] }) });
  dispatch(setStoreInfo(onSale), setAccountInfo({ id: 1 }));
  await show(<HomeCarousel />);
  expect(cards()).toEqual([terminal, themes, year, orders, identity]);
  signIn({ orders: { view: true } });
  dispatch(setStoreInfo(onSale));
  await wait();
  expect(cards()).toEqual([themes, year, orders]);
  dispatch(setStoreInfo({ ...shop, wrapped: {} }));
  expect(cards()).toEqual([orders]);
  signIn();
  await show(<HomeCarousel />);
  expect(cards()).toEqual([orders]);
});

test('an owner is asked to verify more only for the tier that was chosen', async () => {
  const verified = { id: 1, bvn_verified_at: '2026-01-01', nin_verified_at: '2026-01-01' };
  dispatch(setStoreInfo(shop), setAccountInfo(verified));
  await show(<HomeCarousel />);
  expect(screen.getByText('Upgrade your KYC to Tier 2')).toBeTruthy();
  dispatch(setAccountInfo({ ...verified, desired_kyc_tier: '1' }));
  expect(screen.queryByText('Upgrade your KYC to Tier 2')).toBeNull();
});

describe('the report on the year', () => {
  const opened = () => {
    const inside = jest.spyOn(browser, 'openBrowserAsync').mockResolvedValue({ type: browser.WebBrowserResultType.OPENED });
    const outside = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    return { inside, outside };
  };
  const begin = async () => {
    dispatch(setStoreInfo(shop));
    await show(<HomeCarousel />);
    await press(/^Zavlo Wrapped 2024 is Ready!/);
    await press('Click Here To View');
  };

  test.each([[true, 'outside'], [false, 'inside']] as const)('opens after a moment; with an app for it: %p', async (hasApp, where) => {
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(hasApp);
    const ways = opened();
    await begin();
    await wait(900);
    expect([ways.inside.mock.calls, ways.outside.mock.calls]).toEqual([[], []]);
    await wait(600);
    expect(ways[where].mock.calls[0]![0]).toBe(report.link);
    expect(ways[where === 'inside' ? 'outside' : 'inside']).not.toHaveBeenCalled();
    expect(asked()).toContain('settings/store');
    await run(() => dispatch(setStoreInfo({ ...shop, wrapped: { zavlo_2024: { ...report, has_viewed: true } } })));
    expect(screen.queryByText('Zavlo Wrapped 2024 is Ready!')).toBeNull();
  });

  test('stays closed when the merchant thinks better of it', async () => {
    const ways = opened();
    await begin();
    await pressBackButton();
    await wait(2000);
    expect([ways.inside.mock.calls, ways.outside.mock.calls, asked().includes('settings/store')]).toEqual([[], [], false]);
  });
});
