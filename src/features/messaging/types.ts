export interface MessagingState {
  conversations: object;
  paging: object;
  filters: object;
}

declare module '@/state/rootState' {
  interface RootState { messaging: MessagingState }
}
