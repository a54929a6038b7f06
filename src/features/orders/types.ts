export interface OrdersState {
  orders: object | null;
  filters: object;
  pagination: { currentPage: number };
  ui: string;
  firstOnlineOrder: object | null;
  terminalInfoModalVisible: boolean;
  createOrderVisitCountForTerminalInfo: number;
  filterTabCurrentTab: string;
}

declare module '@/state/rootState' {
  interface RootState { orders: OrdersState }
}
