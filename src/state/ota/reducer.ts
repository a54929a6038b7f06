import type * as OTAActions from './actions';
import { SET_OTA_COMPLETE, SET_OTA_DAY_RUN, SET_OTA_UPDATE_CHECK, SET_SHOW_OTA_SCREEN, SET_UPDATE_LATER, SET_UPDATE_REMINDER_COUNTER_START, SET_UPDATE_REMINDER_RESET } from './actions';

export interface OtaState {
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
  interface RootState { ota: OtaState }
}

const initialState: OtaState = { completed: false, show: false, updateLater: false, updateChecked: false, updateLaterCounter: 0, dayRun: 0 };

type Creators = typeof OTAActions;
type Action = { [Name in keyof Creators]: Creators[Name] extends (...args: never[]) => infer Made ? Made : never }[keyof Creators];

/** What the device knows of updates: the one slice that signing out leaves alone. */
export function OTAReducers(state: OtaState = initialState, action: Action | { type: '' }): OtaState {
  switch (action.type) {
    case SET_OTA_COMPLETE: return { ...state, completed: action.payload };
    case SET_SHOW_OTA_SCREEN: return { ...state, show: action.payload };
    case SET_UPDATE_LATER: return { ...state, updateLater: action.payload, updateLaterCounter: state.updateLaterCounter + 1 };
    case SET_UPDATE_REMINDER_COUNTER_START: return { ...state, updateReminderCounterStart: action.payload };
    case SET_UPDATE_REMINDER_RESET: return { ...state, updateLater: false, updateChecked: false, updateLaterCounter: 0 };
    case SET_OTA_UPDATE_CHECK: return { ...state, updateChecked: action.payload.status, updateLater: false, updateLaterCounter: 0 };
    case SET_OTA_DAY_RUN: return { ...state, dayRun: action.payload.day };
    default: return state;
  }
}
