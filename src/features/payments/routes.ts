import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    TRANSACTIONS: AnyParams;
    SETTELEMENT_DETAIL: AnyParams;
    ALL_TRANSACTIONS_HISTORY: AnyParams;
    WELCOME_TO_ZAVLO_TERMINAL: AnyParams;
    WHAT_IS_ZAVLO_TERMINAL: AnyParams;
    SETTLEMENT_ACCOUNT_DETAILS: AnyParams;
    UPDATE_SETTLEMENT_ACCOUNT: AnyParams;
    ADD_WHATSAPP_NUMBERS: AnyParams;
    ZAVLO_TERMINAL: AnyParams;
    LINK_TERMINAL_ACCOUNT_NUMBER: AnyParams;
    PAYMENT_METHODS: AnyParams;
    MANAGE_WHATSAPP_NUMBER: AnyParams;
    WHATSAPP_NUMBER_ACTION: AnyParams;
    VERIFY_WHATSAPP_NOTIFICATION: AnyParams;
  }
}

export const routes: AreaRoutes = {};
