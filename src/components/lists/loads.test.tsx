import { endLoad, fetchAhead, queryCache } from '@/services/queryCache';
import { usePagedQuery, type ListState } from '@/services/usePagedQuery';
import { useSliceList } from '@/services/useSliceList';
import { useWholeList } from '@/services/useWholeList';
import { run, show, showHook, wait } from '@/testing';

interface Tax {
  id: number;
}
/** Answers with the next in line: a list, nothing usable, or never. */
const backEnd = (...answers: ('never' | 'nothing' | Tax[])[]) => {
  const signals: AbortSignal[] = [];
  const fetch = async (signal: AbortSignal): Promise<Tax[]> => {
    signals.push(signal);
    const answer = answers.shift();
    if (answer === 'never') await new Promise(() => {});
    if (!Array.isArray(answer)) throw new Error('No connection');
    return answer;
  };
  return { fetch, signals };
};
type Fetch = ReturnType<typeof backEnd>['fetch'];

let stored: Tax[] | null = null;
const kinds: [string, (fetch: Fetch) => ListState<Tax>][] = [
  [
    'in pages',
    (fetch) =>
      usePagedQuery({
        queryKey: ['taxes'],
        pageSize: 15,
        fetchPage: async (_, signal) => ({ data: await fetch(signal), current_page: 1 }),
        pageOf: (answer) => answer,
      }),
  ],
  ['whole', (fetch) => useWholeList({ queryKey: ['taxes'], fetch: async (signal) => ({ taxes: await fetch(signal) }), rowsOf: ({ taxes }) => taxes })],
  [
    'of a slice',
    (fetch) =>
      useSliceList(stored, async (signal) => {
        stored = await fetch(signal);
      }),
  ],
];

beforeEach(() => {
  stored = null;
});

describe.each(kinds)('a list that comes %s', (_, useList) => {
  const open = (fetch: Fetch) => showHook(() => useList(fetch));

  test('asks again when it is pulled down, though the first load never ends', async () => {
    const { fetch, signals } = backEnd('never', [{ id: 1 }]);
    const list = await open(fetch);
    expect(list.current).toMatchObject({ rows: [], isLoading: true });
    await run(() => list.current.refresh());
    expect(list.current).toMatchObject({ rows: [{ id: 1 }], isLoading: false, isRefreshing: false });
    expect(signals.map(({ aborted }) => aborted)).toEqual([true, false]);
  });

  test('ends its load when it is left', async () => {
    const { fetch, signals } = backEnd('never');
    await open(fetch);
    await show(<></>);
    expect(signals.map(({ aborted }) => aborted)).toEqual([true]);
  });

  test('tells a failed load from a failed refresh', async () => {
    const { fetch } = backEnd('nothing', [{ id: 1 }], 'nothing');
    const list = await open(fetch);
    const seen = [list.current.failed];
    for (let again = 0; again < 2; again += 1) {
      await run(() => list.current.refresh());
      seen.push(list.current.failed);
    }
    expect(seen).toEqual(['load', undefined, 'refresh']);
    expect(list.current.rows).toEqual([{ id: 1 }]);
  });
});

test('a record that moves to the next page while the list is read has one row', async () => {
  const pages = [
    { data: [{ id: 3 }, { id: 2 }], current_page: 1, next_page_url: 'next' },
    { data: [{ id: 2 }, { id: 1 }], current_page: 2 },
  ];
  const list = await showHook(() =>
    usePagedQuery({ queryKey: ['taxes'], pageSize: 2, fetchPage: async (page = 1) => pages[page - 1]!, pageOf: (answer) => answer }),
  );
  await run(() => list.current.loadMore!());
  expect(list.current.rows).toEqual([{ id: 3 }, { id: 2 }, { id: 1 }]);
});

test('what was fetched ahead and given up keeps nobody waiting', async () => {
  const { fetch, signals } = backEnd('never', [{ id: 1 }]);
  const query = { queryKey: ['tax'], queryFn: ({ signal }: { signal: AbortSignal }) => fetch(signal) };
  const sheet = new AbortController();
  const ahead = fetchAhead(query, sheet.signal);
  await wait();
  sheet.abort();
  await ahead;
  expect(signals[0]!.aborted).toBe(true);
  expect(await queryCache.fetchQuery(query)).toEqual([{ id: 1 }]);
  await endLoad(['tax']);
});

test.each(kinds.slice(0, 2))('a gap in the answer is no row of a list that comes %s', async (_, useList) => {
  const { fetch } = backEnd([null, { id: 1 }] as unknown as Tax[]);
  const list = await showHook(() => useList(fetch));
  expect(list.current).toMatchObject({ rows: [{ id: 1 }], failed: undefined });
});
