export interface DomainState {
  uiState: string;
  domains: object[];
  paymentHistory: object[];
  isDomainLiveModalVisible: boolean;
  liveDomain: string;
}

declare module '@/state/rootState' {
  interface RootState { domain: DomainState }
}
