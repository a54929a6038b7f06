import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl, ScrollView } from 'react-native';
import { AroundApp } from '@/components/around.fixture';
import { Text } from '@/components/text/Text';
import { queryCache } from '@/services/queryCache';
import { internalAPIResource } from '@/services/rest';
import { usePagedQuery } from '@/services/usePagedQuery';
import { backEnd, later, settled, signIn } from '@/state/backEnd.fixture';
import { PagedList } from './PagedList';

interface Person { id: number; name: string }
interface Answer { people: { data: Person[]; current_page: number; next_page_url: string | null } }

const renderPerson = ({ name }: Person) => <Text>{name}</Text>;

function People({ search }: { search?: string }) {
  const people = usePagedQuery({
    queryKey: ['people', search],
    pageSize: 10,
    pageOf: (answer: Answer) => answer.people,
    fetchPage: (page, signal) => internalAPIResource().get<Answer>('people', { params: { search, page }, signal }),
  });
  return <PagedList name="people" list={people} renderRow={renderPerson} empty={<Text>Nobody is here</Text>} />;
}

/** A page with `count` people from number `first` on. */
const page = (current_page: number, first: number, count: number, hasNext = true): Answer => ({
  people: { data: Array.from({ length: count }, (_, index) => ({ id: first + index, name: `Person ${first + index}` })), current_page, next_page_url: hasNext ? 'next' : null },
});

const wait = () => act(settled);
const open = async (element = <People />) => {
  const view = render(element, { wrapper: AroundApp });
  await wait();
  return view;
};
async function scrollTo(y: number) {
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x: 0, y }, contentSize: { width: 400, height: 9000 }, layoutMeasurement: { width: 400, height: 900 } } });
  await wait();
}
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
};
const pull = async () => {
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await wait();
};

beforeEach(() => {
  queryCache.clear();
  signIn();
});

test('the next page comes once the end is reached, until there is none', async () => {
  const requests = backEnd({ people: [page(1, 1, 10)], 'people?page=2': [page(2, 11, 10)], 'people?page=3': [page(3, 21, 2, false)] });
  await open();
  expect(requests).toEqual(['people']);
  await scrollTo(100);
  expect(requests).toEqual(['people', 'people?page=2']);
  await scrollTo(1100);
  await scrollTo(1300);
  expect(requests).toEqual(['people', 'people?page=2', 'people?page=3']);
  expect(screen.getByText('Person 22')).toBeTruthy();
});

test('a list shorter than a page is whole, whatever the back end says', async () => {
  const requests = backEnd({ people: [page(1, 1, 9)] });
  await open();
  await scrollTo(10);
  expect(requests).toEqual(['people']);
});

test('a failed next page keeps the rows and is asked for again when the merchant says so', async () => {
  const answers: Record<string, Answer[]> = { people: [page(1, 1, 10)] };
  const requests = backEnd(answers);
  await open();
  await scrollTo(100);
  expect(screen.getByText('More people could not be loaded')).toBeTruthy();
  expect(screen.getByText('Person 10')).toBeTruthy();
  expect(requests).toHaveLength(2);
  answers['people?page=2'] = [page(2, 10, 3, false)];
  await press('Try again');
  expect(screen.getByText('Person 12')).toBeTruthy();
  expect(screen.queryByText(/could not/)).toBeNull();
});

test('the end reached during a refresh brings the next page after it', async () => {
  const refresh = later<Answer>();
  const requests = backEnd({ people: [page(1, 1, 10), refresh.answer], 'people?page=2': [page(2, 11, 2, false)] });
  await open();
  await pull();
  await scrollTo(100);
  expect(requests).toEqual(['people', 'people']);
  refresh.give(page(1, 1, 10));
  await wait();
  expect(screen.getByText('Person 12')).toBeTruthy();
});

test.each<[string, Record<string, unknown[]>]>([
  ['without a connection', {}],
  ['with an answer that holds no list', { people: [{}] }],
])('%s nothing is said about an empty list', async (_, answers) => {
  backEnd(answers);
  await open();
  expect(screen.getByText('Your people could not be loaded')).toBeTruthy();
  expect(screen.queryByText('Nobody is here')).toBeNull();
  answers.people = [page(1, 1, 0, false)];
  await press('Try again');
  expect(screen.getByText('Nobody is here')).toBeTruthy();
});

test('a list seen before shows its rows at once, and keeps them when it can’t be refreshed', async () => {
  const refresh = later<Answer>();
  backEnd({ people: [page(1, 1, 3, false), refresh.answer, page(1, 7, 1, false)] });
  (await open()).unmount();
  render(<People />, { wrapper: AroundApp });
  expect(screen.getByText('Person 3')).toBeTruthy();
  refresh.give({} as Answer);
  await wait();
  expect(screen.getByText('Person 3')).toBeTruthy();
  expect(screen.getByText('Your people could not be refreshed')).toBeTruthy();
  await pull();
  expect(screen.getByText('Person 7')).toBeTruthy();
  expect(screen.queryByText('Person 3')).toBeNull();
  expect(screen.queryByText(/could not/)).toBeNull();
});

test('opened again or pulled down, a list does not ask again for all pages that were seen', async () => {
  const requests = backEnd({ people: [page(1, 1, 10)], 'people?page=2': [page(2, 11, 10)], 'people?page=3': [page(3, 21, 10)] });
  const seeAll = async () => {
    await scrollTo(100);
    await scrollTo(1100);
    expect(requests.splice(0)).toContain('people?page=3');
  };
  const { unmount } = await open();
  await seeAll();
  await scrollTo(0);
  await pull();
  expect(requests).not.toContain('people?page=3');
  await seeAll();
  unmount();
  await open();
  expect(requests).toEqual(['people']);
});

test('an answer for an earlier search text never replaces the newer one', async () => {
  const [slow, quick] = [later<Answer>(), later<Answer>()];
  backEnd({ 'people?search=a': [slow.answer], 'people?search=ad': [quick.answer] });
  const { rerender } = await open(<People search="a" />);
  const { signal } = jest.mocked(fetch).mock.lastCall![1]!;
  rerender(<People search="ad" />);
  await wait();
  expect(signal!.aborted).toBe(true);
  quick.give(page(1, 2, 1, false));
  await wait();
  slow.give(page(1, 1, 1, false));
  await wait();
  expect(screen.getByText('Person 2')).toBeTruthy();
  expect(screen.queryByText('Person 1')).toBeNull();
});

test('of two thousand rows a few are drawn, and none anew while the list is', async () => {
  const draw = jest.fn(renderPerson);
  const rows = page(1, 1, 2000).people.data;
  const list = { rows, isRefreshing: false, refresh: () => {} };
  const { rerender } = await open(<PagedList name="people" list={list} renderRow={draw} empty={<Text />} />);
  expect(screen.getAllByText(/^Person/).length).toBeLessThan(60);
  await scrollTo(50_000);
  expect(screen.getByText('Person 505')).toBeTruthy();
  expect(screen.getAllByText(/^Person/).length).toBeLessThan(60);
  draw.mockClear();
  rerender(<PagedList name="people" list={{ ...list, isRefreshing: true }} renderRow={draw} empty={<Text />} />);
  expect(draw).not.toHaveBeenCalled();
});
