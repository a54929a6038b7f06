import { setCountries, setMoreWalkthrough, setStates } from './global/actions';
import * as globalSelectors from './global/selectors';
import { setAccountInfo, setCustomerCharge, setStoreInfo, updateStoreInfo } from './settings/actions';
import * as settingsSelectors from './settings/selectors';
import { store } from './store';

const after = (...actions: Parameters<typeof store.dispatch>[0][]) => {
  for (const action of actions) store.dispatch(action);
  return store.getState();
};

test('a selector gives the same value for as long as what it reads is the same', () => {
  const before = after(setCountries([{ name: 'Nigeria' }]), setStates(['Lagos']));
  const { getGlobalData, ...ofGlobal } = globalSelectors;
  const values = Object.values(ofGlobal).map((select) => select(before));
  expect(values).toContainEqual([{ value: 'Nigeria', label: 'Nigeria' }]);
  const next = after(setMoreWalkthrough(true), setAccountInfo({ name: 'Ada' }));
  for (const [index, select] of Object.values(ofGlobal).entries()) expect(select(next)).toBe(values[index]);
  expect(getGlobalData(next)).toBe(next.global);
  for (const select of [settingsSelectors.getStoreDetails, settingsSelectors.getBank]) expect(select(next)).toBe(select(before));
});

test('a change of the shop keeps what it does not name; a new record of it keeps nothing', () => {
  expect(after(setStoreInfo({ name: 'Shop', wrapped: {} }), updateStoreInfo({ template: 'plain' }), setCustomerCharge(false)).settings.store).toEqual({
    name: 'Shop',
    wrapped: {},
    template: 'plain',
    settings: { charge_customer: false },
  });
  expect(after(setStoreInfo({ name: 'Other' })).settings.store).toEqual({ name: 'Other' });
});
