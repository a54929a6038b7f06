export interface NotificationState {
  notifications: object[];
}

declare module '@/state/rootState' {
  interface RootState { notification: NotificationState }
}
