import { setStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, inTurn, later, noConnection, open, press, run, screen, scrollToEnd, showHook, status, wait, where } from '@/testing';
import { useDomains } from '../api/useDomains';
import { fetchDomains, refreshDomains } from '../state/actions';

const some = (count: number, from = 1) => ({
  data: Array.from({ length: count }, (_, index) => ({ id: from + index, domain_name: `shop${from + index}.ng` })),
});
const page = (number: number) => `domain-integration/7/domains?page=${number}&limit=15`;
const shop = (more = {}) => dispatch(setStoreInfo({ id: 7, url_link: 'https://ada.shop.example', ...more }));

test('the first page is asked for as long as it has never come, however the list was opened', async () => {
  backEnd({ [`GET ${page(1)}`]: inTurn(noConnection, { data: [] }) });
  await open('DOMAINS');
  expect([asked(), screen.queryByText('No connected Domain')]).toEqual([[], null]);
  shop();
  await wait();
  expect(screen.getByText('Your domains could not be loaded')).toBeTruthy();
  await press('Try again');
  expect(screen.getByText('No connected Domain')).toBeTruthy();
  expect(screen.queryByText('Domains linked to your store')).toBeNull();
  await press('Add a Domain', { at: 1 });
  expect(where()).toEqual(['DOMAIN_SETUP']);
  expect(asked()).toEqual([page(1), page(1)]);
});

test('a load that is under way is waited for', async () => {
  shop();
  backEnd({ [`GET ${page(1)}`]: later() });
  dispatch(fetchDomains());
  await open('DOMAINS');
  expect(asked()).toEqual([page(1)]);
});

test('a page that failed is asked for again, and none while there are fewer than fifteen', async () => {
  shop();
  dispatch(refreshDomains(some(14).data));
  await open('DOMAINS');
  await scrollToEnd();
  expect(asked()).toEqual([]);
  backEnd({ [`GET ${page(2)}`]: inTurn(status(500), some(3, 15)) });
  await run(() => dispatch(refreshDomains(some(15).data)));
  await scrollToEnd();
  expect(asked()).toEqual([page(2)]);
  await press('Try again');
  expect(asked()).toEqual([page(2), page(2)]);
  expect(screen.getByText('shop17.ng')).toBeTruthy();
  // How many pages there are follows from what is held, whoever has loaded it.
  const list = await showHook(useDomains);
  const third = later();
  backEnd({ [`GET ${page(3)}`]: third });
  await run(() => list.current.loadMore?.());
  expect([asked().at(-1), list.current]).toEqual([page(3), expect.objectContaining({ isLoadingMore: true, isRefreshing: false })]);
  third.give({});
  await wait();
  expect(list.current.failed).toBe('more');
  await run(() => dispatch(refreshDomains(some(2).data)));
  expect(list.current.failed).toBeUndefined();
});

test('while the list reloads it says so, and asks for no further page', async () => {
  shop();
  dispatch(refreshDomains(some(15).data));
  const anew = later();
  backEnd({ [`GET ${page(1)}`]: anew });
  const list = await showHook(useDomains);
  await run(() => list.current.refresh());
  expect(list.current).toMatchObject({ isRefreshing: true, isLoadingMore: false, loadMore: undefined });
  anew.give(some(15));
  await wait();
  expect(list.current).toMatchObject({ isRefreshing: false, loadMore: expect.any(Function) });
});

test('only a free address is offered for exchange, and the website’s own domain is marked', async () => {
  shop();
  dispatch(
    refreshDomains([
      { id: 1, domain_name: 'ada.ng', is_live: true },
      { id: 2, domain_name: 'obi.ng', is_live: true },
    ]),
  );
  await open('DOMAINS');
  expect(screen.getByRole('link', { name: 'Edit Store URL' })).toBeTruthy();
  expect(screen.queryByText('Published')).toBeNull();
  shop({ url_link: 'https://www.ada.ng' });
  expect(screen.queryByText('Edit Store URL')).toBeNull();
  expect(screen.getByText('Published')).toBeTruthy();
  await press(/obi.ng/);
  expect(where()).toEqual(['DOMAIN_DETAIL', { domain: { id: 2, domain_name: 'obi.ng', is_live: true } }]);
});
