import { sliceReducer, type CreatorsOf } from '../slice';
import type * as actions from './actions';
import type { SettingsState } from './types';

export const initialState: SettingsState = { store: { online: 1 }, bank: {}, account: {} };

export const SettingsReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'settings/SET_STORE_INFO': (state, { store }) => ({ ...state, store }),
  'settings/UPDATE_STORE_INFO': (state, { store }) => ({ ...state, store: { ...state.store, ...store } }),
  'settings/SET_CUSTOMER_CHARGE': (state, { charge_customer }) => ({
    ...state,
    store: { ...state.store, settings: { ...state.store.settings, charge_customer } },
  }),
  'settings/SET_BANK_INFO': (state, { bank }) => ({ ...state, bank }),
  'settings/UPDATE_BANK_INFO': (state, { bank }) => ({ ...state, bank: { ...state.bank, ...bank } }),
  'settings/SET_ACCOUNT_INFO': (state, { account }) => ({ ...state, account }),
});
