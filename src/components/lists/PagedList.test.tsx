import { RefreshControl, ScrollView } from 'react-native';
import { Text } from '@/components/text/Text';
import { internalAPIResource } from '@/services/rest';
import { usePagedQuery } from '@/services/usePagedQuery';
import { asked, backEnd, fireEvent, inTurn, later, noConnection, press, screen, show, wait } from '@/testing';
import { PagedList } from './PagedList';

interface Person {
  id: number;
  name: string;
}
interface PeoplePage {
  data: Person[];
  current_page: number;
  next_page_url: string | null;
}
interface Answer {
  people: PeoplePage;
  guests?: PeoplePage;
}

const renderPerson = ({ name }: Person) => <Text>{name}</Text>;

function People({ search, list = 'people' }: { search?: string; list?: keyof Answer }) {
  const people = usePagedQuery({
    queryKey: ['people', search],
    pageSize: 10,
    pageOf: (answer: Answer) => answer[list]!,
    fetchPage: (page, signal) => internalAPIResource().get<Answer>('people', { params: { search, page }, signal }),
  });
  return <PagedList name="people" list={people} renderRow={renderPerson} empty={<Text>Nobody is here</Text>} />;
}

/** A page with `count` people from number `first` on. */
const page = (current_page: number, first: number, count: number, hasNext = true): Answer => ({
  people: {
    data: Array.from({ length: count }, (_, index) => ({ id: first + index, name: `Person ${first + index}` })),
    current_page,
    next_page_url: hasNext ? 'next' : null,
  },
});

const open = () => show(<People />);
const leave = () => show(<></>);
async function scrollTo(y: number) {
  fireEvent.scroll(screen.UNSAFE_getAllByType(ScrollView).at(-1)!, {
    nativeEvent: { contentOffset: { x: 0, y }, contentSize: { width: 400, height: 9000 }, layoutMeasurement: { width: 400, height: 900 } },
  });
  await wait();
}
const pull = async () => {
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await wait();
};

test('the next page comes once the end is reached, until there is none', async () => {
  backEnd({ 'GET people': page(1, 1, 10), 'GET people?page=2': page(2, 11, 10), 'GET people?page=3': page(3, 21, 2, false) });
  await open();
  expect(asked()).toEqual(['people']);
  await scrollTo(100);
  expect(asked()).toEqual(['people', 'people?page=2']);
  await scrollTo(1100);
  await scrollTo(1300);
  expect(asked()).toEqual(['people', 'people?page=2', 'people?page=3']);
  expect(screen.getByText('Person 22')).toBeTruthy();
});

test('a gap among the rows hides none of the others', async () => {
  const { people } = page(1, 1, 2, false);
  backEnd({ 'GET people': { people: { ...people, data: [null, ...people.data] } } });
  await open();
  expect(screen.getByText('Person 2')).toBeTruthy();
});

test('where an answer holds two lists, the screen can change from one to the other', async () => {
  backEnd({ 'GET people': { people: page(1, 1, 2, false).people, guests: page(1, 3, 2, false).people } });
  const showList = (name: 'people' | 'guests') => show(<People list={name} />);
  await showList('people');
  await showList('guests');
  expect([screen.queryByText('Person 1'), screen.getByText('Person 4')]).toEqual([null, expect.anything()]);
});

test('a list shorter than a page is whole, whatever the back end says', async () => {
  backEnd({ 'GET people': page(1, 1, 9) });
  await open();
  await scrollTo(10);
  expect(asked()).toEqual(['people']);
});

test('a failed next page keeps the rows and is asked for again when the merchant says so', async () => {
  backEnd({ 'GET people': page(1, 1, 10), 'GET people?page=2': inTurn(noConnection, page(2, 10, 3, false)) });
  await open();
  await scrollTo(100);
  expect(screen.getByText('More people could not be loaded')).toBeTruthy();
  expect(screen.getByText('Person 10')).toBeTruthy();
  expect(asked()).toHaveLength(2);
  await press('Try again');
  expect(screen.getByText('Person 12')).toBeTruthy();
  expect(screen.queryByText(/could not/)).toBeNull();
});

test('the end reached during a refresh brings the next page after it', async () => {
  const refresh = later<Answer>();
  backEnd({ 'GET people': inTurn(page(1, 1, 10), refresh), 'GET people?page=2': page(2, 11, 2, false) });
  await open();
  await pull();
  await scrollTo(100);
  expect(asked()).toEqual(['people', 'people']);
  refresh.give(page(1, 1, 10));
  await wait();
  expect(screen.getByText('Person 12')).toBeTruthy();
});

test.each<[string, unknown]>([
  ['without a connection', noConnection],
  ['with an answer that holds no list', {}],
])('%s nothing is said about an empty list', async (_, answer) => {
  backEnd({ 'GET people': inTurn(answer, page(1, 1, 0, false)) });
  await open();
  expect(screen.getByText('Your people could not be loaded')).toBeTruthy();
  expect(screen.queryByText('Nobody is here')).toBeNull();
  await press('Try again');
  expect(screen.getByText('Nobody is here')).toBeTruthy();
});

test('a list seen before shows its rows at once, and keeps them when it can’t be refreshed', async () => {
  const refresh = later<Answer>();
  backEnd({ 'GET people': inTurn(page(1, 1, 3, false), refresh, page(1, 7, 1, false)) });
  await open();
  await leave();
  await open();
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
  backEnd({ 'GET people': page(1, 1, 10), 'GET people?page=2': page(2, 11, 10), 'GET people?page=3': page(3, 21, 10) });
  let before = 0;
  /** What was asked for since this was last called. */
  const news = () => asked().slice(before, (before = asked().length));
  const seeAll = async () => {
    await scrollTo(100);
    await scrollTo(1100);
    expect(news()).toContain('people?page=3');
  };
  await open();
  await seeAll();
  await scrollTo(0);
  await pull();
  expect(news()).not.toContain('people?page=3');
  await seeAll();
  await leave();
  await open();
  expect(news()).toEqual(['people']);
});

test('an answer for an earlier search text never replaces the newer one', async () => {
  const [slow, quick] = [later<Answer>(), later<Answer>()];
  backEnd({ 'GET people?search=a': slow, 'GET people?search=ad': quick });
  const fetched = jest.spyOn(globalThis, 'fetch');
  await show(<People search="a" />);
  const { signal } = fetched.mock.lastCall![1]!;
  await show(<People search="ad" />);
  expect(signal!.aborted).toBe(true);
  quick.give(page(1, 2, 1, false));
  await wait();
  slow.give(page(1, 1, 1, false));
  await wait();
  expect(screen.getByText('Person 2')).toBeTruthy();
  expect(screen.queryByText('Person 1')).toBeNull();
});

test('of two thousand rows a few are drawn, and none is redrawn while the list is', async () => {
  const draw = jest.fn(renderPerson);
  const rows = page(1, 1, 2000).people.data;
  const list = { rows, isRefreshing: false, refresh: () => {} };
  await show(<PagedList name="people" list={list} renderRow={draw} empty={<Text />} />);
  expect(screen.getAllByText(/^Person/).length).toBeLessThan(60);
  await scrollTo(50_000);
  expect(screen.getByText('Person 505')).toBeTruthy();
  expect(screen.getAllByText(/^Person/).length).toBeLessThan(60);
  draw.mockClear();
  await show(<PagedList name="people" list={{ ...list, isRefreshing: true }} renderRow={draw} empty={<Text />} />);
  expect(draw).not.toHaveBeenCalled();
});
