/*
 * Checks two promises of the settings' data hooks against a pretended back end: that saved fields
 * show in the store without a new fetch, and that there are banks to choose from even if the back
 * end lists none.
 */
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import { backEnd, dispatch, noConnection, run, showHook, store } from '@/testing';
import { useKeptSettings } from './kept';
import { useBanks } from './queries';

test('what was saved stands in the records at once, and until they can be fetched again', async () => {
  // Both fetches fail, so the new values can only come from the save itself and must outlast the
  // failed reload.
  backEnd({ 'GET settings/store': noConnection, 'GET settings/profile': noConnection });
  dispatch(setStoreInfo({ id: 7, name: 'Ada', address: { city: 'Ikeja', state: 'Lagos' } }));
  dispatch(setAccountInfo({ id: 1, first_name: 'Ada', email: 'ada@x.ng' }));
  const kept = await showHook(useKeptSettings);
  await run(() => {
    kept.current.keepStore({ name: 'Ada & Sons', city: 'Lekki' });
    kept.current.keepAccount({ first_name: 'Adaeze' });
  });
  const { settings } = store.getState();
  // Only the city was sent: the state beside it and the id have to survive the merge.
  expect(settings.store).toMatchObject({ id: 7, name: 'Ada & Sons', address: { city: 'Lekki', state: 'Lagos' } });
  expect(settings.account).toEqual({ id: 1, first_name: 'Adaeze', email: 'ada@x.ng' });
});

test.each([
  ['the app’s own where the list is empty', [], 30],
  ['those of the list', [{ name: 'KUDA', code: '000', slug: 'KDA' }], 1],
])('the banks to choose from are %s', async (_, answer, count) => {
  backEnd({ 'GET banks': answer });
  const banks = await showHook(useBanks);
  expect(banks.current.data).toHaveLength(count);
});
