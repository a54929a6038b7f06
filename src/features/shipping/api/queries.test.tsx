import { act, renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { saveIdToken } from '@/features/auth/public';
import { backEnd, later, settled } from '@/state/backEnd.fixture';
import { logout, setCurrentLocation } from '@/state/global/actions';
import { store } from '@/state/store';
import { useShippingTypes } from './queries';

const open = async () => {
  const { result } = renderHook(useShippingTypes, { wrapper: AroundApp });
  await act(settled);
  return result;
};

beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
  store.dispatch(setCurrentLocation({ id: 1, name: 'Lagos' }));
});
afterEach(() => { jest.restoreAllMocks(); });

const path = 'shippings?location_id=1';
const lagos = { id: 1, name: 'Lagos' };

test('shipping types are asked for when they were never fetched; a failure is told from an empty shop', async () => {
  backEnd({ [path]: [{ status: 403 }, { shippingTypes: [lagos] }] });
  const list = await open();
  expect(list.current).toMatchObject({ rows: [], isLoading: false, failed: 'load' });
  act(() => list.current.refresh());
  await act(settled);
  expect(list.current).toMatchObject({ rows: [lagos], isRefreshing: false, failed: undefined });
});

test('types of a location that was left meanwhile give way to those of the new one', async () => {
  const late = later();
  backEnd({ [path]: [late.answer], 'shippings?location_id=2': [{ shippingTypes: [{ id: 2, name: 'Abuja' }] }] });
  const list = await open();
  act(() => { store.dispatch(setCurrentLocation({ id: 2, name: 'Abuja' })); });
  late.give({ shippingTypes: [lagos] });
  await act(settled);
  expect(list.current.rows.map(({ name }) => name)).toEqual(['Abuja']);
});
