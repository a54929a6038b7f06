/** What the back end says of the services that verify identities. */
export interface KycProviderStatus {
  kyc_uptime?: boolean | number;
  kyc_display_service_restored_banner?: boolean | number;
}

export interface KycState {
  providerDetails: KycProviderStatus | null;
}

declare module '@/state/rootState' {
  interface RootState { kyc: KycState }
}
