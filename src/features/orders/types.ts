export interface OrdersState {
  /** By id; null until the first were fetched. */
  orders: Record<string, object> | null;
  filters: {
    origin?: string;
    orderDateFrom?: string;
    orderDateTo?: string;
    payment_status?: string;
    shipping_status?: string;
    status?: string;
  };
  /** `currentPage` until a page was fetched, then what the back end says of it. */
  pagination: { currentPage: number } | Partial<Record<'current_page' | 'from' | 'last_page' | 'per_page' | 'to' | 'total', number>>;
  ui: string;
  firstOnlineOrder: object | null;
  terminalInfoModalVisible: boolean;
  createOrderVisitCountForTerminalInfo: number;
  filterTabCurrentTab: string;
}

declare module '@/state/rootState' {
  interface RootState { orders: OrdersState }
}
