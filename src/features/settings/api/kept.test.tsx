import { act, renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { saveIdToken } from '@/features/auth/public';
import { queryCache } from '@/services/queryCache';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { logout } from '@/state/global/actions';
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import { store } from '@/state/store';
import { useKeptSettings } from './kept';
import { useBanks } from './queries';

beforeEach(() => {
  queryCache.clear();
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
});

test('what was saved stands in the records at once, and until they can be fetched again', async () => {
  backEnd({});
  store.dispatch(setStoreInfo({ id: 7, name: 'Ada', address: { city: 'Ikeja', state: 'Lagos' } }));
  store.dispatch(setAccountInfo({ id: 1, first_name: 'Ada', email: 'ada@x.ng' }));
  const { result } = renderHook(useKeptSettings, { wrapper: AroundApp });
  act(() => {
    result.current.keepStore({ name: 'Ada & Sons', city: 'Lekki' });
    result.current.keepAccount({ first_name: 'Adaeze' });
  });
  await act(settled);
  const { settings } = store.getState();
  expect(settings.store).toMatchObject({ id: 7, name: 'Ada & Sons', address: { city: 'Lekki', state: 'Lagos' } });
  expect(settings.account).toEqual({ id: 1, first_name: 'Adaeze', email: 'ada@x.ng' });
});

test.each([['an empty list', [], 30], ['a list', [{ name: 'KUDA', code: '000', slug: 'KDA' }], 1]])('%s of banks gives %3$i to choose from', async (_, answer, count) => {
  backEnd({ banks: [answer] });
  const { result } = renderHook(useBanks, { wrapper: AroundApp });
  await act(settled);
  expect(result.current.data).toHaveLength(count);
});
