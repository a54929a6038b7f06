import { LOGOUT } from '../actionTypes';
import { sliceReducer, type CreatorsOf, type StoreAction } from '../slice';
import type * as actions from './actions';

interface OtaState {
  completed: boolean;
  show: boolean;
  updateLater: boolean;
  updateChecked: boolean;
  updateLaterCounter: number;
  dayRun: number;
  /** Missing until it is first set. */
  updateReminderCounterStart?: unknown;
}

declare module '@/state/rootState' {
  interface RootState {
    ota: OtaState;
  }
}

const initialState: OtaState = { completed: false, show: false, updateLater: false, updateChecked: false, updateLaterCounter: 0, dayRun: 0 };

const otaReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'ota/SET_OTA_COMPLETE': (state, completed) => ({ ...state, completed }),
  'ota/SET_SHOW_OTA_SCREEN': (state, show) => ({ ...state, show }),
  'ota/SET_UPDATE_LATER': (state, updateLater) => ({ ...state, updateLater, updateLaterCounter: state.updateLaterCounter + 1 }),
  'ota/SET_UPDATE_REMINDER_COUNTER_START': (state, updateReminderCounterStart) => ({ ...state, updateReminderCounterStart }),
  'ota/SET_UPDATE_REMINDER_RESET': (state) => ({ ...state, updateLater: false, updateChecked: false, updateLaterCounter: 0 }),
  'ota/SET_OTA_UPDATE_CHECK': (state, { status }) => ({ ...state, updateChecked: status, updateLater: false, updateLaterCounter: 0 }),
  'ota/SET_OTA_DAY_RUN': (state, { day }) => ({ ...state, dayRun: day }),
});

/** What the device knows of updates: the one slice that signing out leaves alone. */
export const OTAReducers = (state: OtaState = initialState, action: StoreAction): OtaState => (action.type === LOGOUT ? state : otaReducer(state, action));
