import { renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { queryCache } from '@/services/queryCache';
import { backEnd, wait } from '@/testing';
import { refreshThemes } from './kept';
import { useMyThemes, useThemes } from './queries';

test('a bought theme joins the shop’s own, though no screen asks for them', async () => {
  backEnd({ 'GET themes/marketplace': { data: [{ id: 12 }, { id: 13 }] }, 'GET themes': { data: [{ id: 1 }, { id: 12 }] } });
  await queryCache.fetchQuery({ queryKey: ['ZAVLO_MY_THEMES_LIST'], queryFn: async () => [{ id: 1 }] });
  const { result } = renderHook(() => ({ all: useThemes(), own: useMyThemes(false) }), { wrapper: AroundApp });
  await wait();
  expect([result.current.all.data, result.current.own.data]).toEqual([[{ id: 12 }, { id: 13 }], [{ id: 1 }]]);
  refreshThemes();
  await wait();
  expect(result.current.own.data).toEqual([{ id: 1 }, { id: 12 }]);
});
