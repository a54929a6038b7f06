/*
 * Checks how the shop's own themes follow a purchase when the hook that shows them is switched
 * off, so that only refreshThemes can fetch them. One case is a refused load after a good one, the
 * other an old load that answers last.
 */
import { queryCache } from '@/services/queryCache';
import { backEnd, inTurn, later, run, showHook, wait } from '@/testing';
import { refreshThemes } from './kept';
import { myThemesQuery, useMyThemes, useThemes } from './queries';

test('a bought theme joins the shop’s own, though no screen asks for them, and a refused load takes none away', async () => {
  backEnd({ 'GET themes/marketplace': { data: [{ id: 12 }, { id: 13 }] }, 'GET themes': inTurn({ data: [{ id: 1 }, { id: 12 }] }, { status: 403, data: [] }) });
  await queryCache.fetchQuery({ queryKey: myThemesQuery.queryKey, queryFn: async () => [{ id: 1 }] });
  const shown = await showHook(() => ({ all: useThemes(), own: useMyThemes(false) }));
  expect([shown.current.all.data, shown.current.own.data]).toEqual([[{ id: 12 }, { id: 13 }], [{ id: 1 }]]);
  await run(refreshThemes);
  // This round gets the 403, whose empty list must not replace the two themes of the first round.
  await run(refreshThemes);
  expect(shown.current.own.data).toEqual([{ id: 1 }, { id: 12 }]);
});

test('what was asked for before the purchase doesn’t hide it', async () => {
  const old = later();
  backEnd({ 'GET themes/marketplace': { data: [] }, 'GET themes': inTurn(old, { data: [{ id: 1 }, { id: 12 }] }) });
  const shown = await showHook(() => useMyThemes(false));
  // This load stays open until old.give, when the second has already answered.
  await run(refreshThemes);
  await run(refreshThemes);
  old.give({ data: [{ id: 1 }] });
  await wait();
  expect(shown.current.data).toEqual([{ id: 1 }, { id: 12 }]);
});
