export interface MessagingState {
  conversations: Record<string, object>;
  /** `next` is the whole address of the following page. */
  paging: { next?: string };
  /** Those of the customers' list. */
  filters: { validation?: string };
}

declare module '@/state/rootState' {
  interface RootState { messaging: MessagingState }
}
