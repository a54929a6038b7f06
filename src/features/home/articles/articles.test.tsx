/*
 * Shows the articles section against a back end with prepared answers, and calls the fetch
 * directly where only the data matters. Changing the onboarding status is how the tests make the
 * section load again.
 */
import { setOnboardingStatus } from '@/state/global/actions';
import { backEnd, dispatch, inTurn, later, noConnection, outside, press, screen, show, wait } from '@/testing';
import { fetchArticlesFromContentful } from './fetchArticlesFromContentful';
import { HomeScreenArticles } from './HomeScreenArticles';
import { readArticle } from './readArticle';

const newest = '?content_type=blogPost&order=-sys.createdAt&limit=5&access_token=sandbox';
/**
 * The whole address is the key, so the parameters have to stand in the order in which the fetch
 * lists them.
 */
const entries = `GET http://10.0.2.2:4300/outside/content/spaces/sandbox/environments/master/entries${newest}`;
/**
 * Names a picture that no answer brings along, so it is read as having none.
 */
const article = { fields: { title: 'Sell more', slug: 'sell-more', featuredImage: { sys: { id: 'gone' } } } };
const heading = () => screen.queryByText('Latest from Zavlo') !== null;

test('articles show once they have come, and stay when newer ones cannot be had', async () => {
  const first = later();
  // The two later answers are the ways in which articles can't be had: no connection, and an
  // answer without a list.
  backEnd({ [entries]: inTurn(first, noConnection, { items: null }) });
  await show(<HomeScreenArticles isRefreshing={false} />);
  expect(heading()).toBe(true);
  first.give({ items: [article, {}] });
  await wait();
  // Either status makes a new stage and so a new load, which uses up one of the failing answers.
  for (const onboardingStatus of [0, 1]) {
    dispatch(setOnboardingStatus(onboardingStatus));
    await wait();
    expect(screen.getByText('Sell more')).toBeTruthy();
  }
  // The empty entry has no fields: its card is there but can't be pressed.
  expect(screen.getAllByRole('link')[1]).toBeDisabled();
  await press('Sell more');
  expect(outside.calls.filter(({ call }) => call === 'logEvent').map(({ args }) => args)).toEqual([['zavlo_article_read', { title: 'Sell more' }]]);
});

test('a load that has given way to a newer one does not bring the placeholders back', async () => {
  const first = later();
  backEnd({ [entries]: inTurn(first, { items: [article] }) });
  await show(<HomeScreenArticles isRefreshing={false} />);
  dispatch(setOnboardingStatus(0));
  await wait();
  // The older answer comes last. Its articles may be shown, but it must not mark its own stage as
  // the loaded one.
  first.give({ items: [article] });
  await wait();
  expect(screen.getByText('Sell more')).toBeTruthy();
});

test('an article finds its picture, which comes beside it', async () => {
  const picture = { sys: { id: 'a' }, fields: { file: { url: '//pictures.example/a.jpg' } } };
  // Holds only the id of the picture, as entries do; the address comes from the asset with the
  // same id.
  const named = { fields: { featuredImage: { sys: { type: 'Link', id: 'a' } } } };
  backEnd({ [entries]: { items: [named, article], includes: { Asset: [picture] } } });
  const found = await fetchArticlesFromContentful({ limit: 5 });
  expect(found!.map((entry) => readArticle(entry).picture)).toEqual(['https://pictures.example/a.jpg', '']);
});

test('without any there is no section, but while the page refreshes', async () => {
  backEnd({ [entries]: { items: [] } });
  await show(<HomeScreenArticles isRefreshing={false} />);
  expect(heading()).toBe(false);
  // There are still no articles; the refresh alone brings the heading and the placeholders.
  await show(<HomeScreenArticles isRefreshing />);
  expect(heading()).toBe(true);
});
