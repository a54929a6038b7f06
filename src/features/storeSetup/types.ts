export interface StoreSetupState {
  reason: unknown;
  onboarding_basic_data: object | null;
}

declare module '@/state/rootState' {
  interface RootState { storeSetup: StoreSetupState }
}
