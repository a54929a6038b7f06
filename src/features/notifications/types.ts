/** What the back end tells the shop; any field but the id may be missing. */
export interface Notification {
  id: number | string;
  /** The back end's name for it, which tells its kind. */
  type?: string;
  /** Empty while nobody has read it. */
  read_at?: string | null;
  created_at?: string;
  created?: string;
  data?: {
    title?: string;
    body?: string;
    created?: string;
    created_at?: string;
    /** Of an order: it ends in the order's id. */
    action_url?: string;
    product_id?: number | string;
    domain_id?: number | string;
    /** Names a settlement. */
    transaction_date?: string;
  };
}

export interface NotificationState {
  /** Missing where the back end's last answer had none. */
  notifications?: Notification[];
}

declare module '@/state/rootState' {
  interface RootState {
    notification: NotificationState;
  }
}
