export interface KycState {
  providerDetails: object | null;
}

declare module '@/state/rootState' {
  interface RootState { kyc: KycState }
}
