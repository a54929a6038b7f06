export interface OtaState {
  completed: boolean;
  show: boolean;
  updateLater: boolean;
  updateChecked: boolean;
  updateLaterCounter: number;
  dayRun: number;
}

declare module '@/state/rootState' {
  interface RootState { ota: OtaState }
}

const initialState: OtaState = { completed: false, show: false, updateLater: false, updateChecked: false, updateLaterCounter: 0, dayRun: 0 };

/** What the device knows of updates: the one slice that signing out leaves alone. */
export const OTAReducers = (state: OtaState = initialState): OtaState => state;
