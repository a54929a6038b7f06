import { setOnboardingStatus } from '@/state/global/actions';
import { backEnd, dispatch, inTurn, later, noConnection, outside, press, screen, show, wait } from '@/testing';
import { HomeScreenArticles } from './HomeScreenArticles';

const entries = 'GET http://10.0.2.2:4300/outside/content/spaces/sandbox/environments/master/entries';
const article = { fields: { title: 'Sell more', slug: 'sell-more', featuredImage: { sys: { id: 'gone' } } } };
const heading = () => screen.queryByText('Latest from Zavlo') !== null;

test('articles show once they have come, and stay when newer ones cannot be had', async () => {
  const first = later();
  backEnd({ [entries]: inTurn(first, noConnection, { items: null }) });
  await show(<HomeScreenArticles isRefreshing={false} />);
  expect(heading()).toBe(true);
  first.give({ items: [article, {}] });
  await wait();
  for (const onboardingStatus of [0, 1]) {
    dispatch(setOnboardingStatus(onboardingStatus));
    await wait();
    expect(screen.getByText('Sell more')).toBeTruthy();
  }
  await press('Sell more');
  expect(outside.calls.filter(({ call }) => call === 'logEvent').map(({ args }) => args)).toEqual([['zavlo_article_read', { title: 'Sell more' }]]);
});

test('without any there is no section, but while the page refreshes', async () => {
  backEnd({ [entries]: { items: [] } });
  await show(<HomeScreenArticles isRefreshing={false} />);
  expect(heading()).toBe(false);
  await show(<HomeScreenArticles isRefreshing />);
  expect(heading()).toBe(true);
});
