import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { TransactionChannel } from './types';

/** From where a terminal screen was opened: while one is set up it leads back to the first screen. */
interface FromWhere {
  from?: 'terminal_setup' | 'payment_method';
}

declare module '@/navigation/core/params' {
  interface RouteParams {
    TRANSACTIONS: undefined;
    SETTELEMENT_DETAIL: { transaction_date: string };
    /** The filter starts at the channel, and goes back to it. */
    ALL_TRANSACTIONS_HISTORY: { defaultChannel?: TransactionChannel } | undefined;
    WELCOME_TO_ZAVLO_TERMINAL: FromWhere | undefined;
    WHAT_IS_ZAVLO_TERMINAL: undefined;
    SETTLEMENT_ACCOUNT_DETAILS: undefined;
    UPDATE_SETTLEMENT_ACCOUNT: undefined;
    ADD_WHATSAPP_NUMBERS: undefined;
    LINK_TERMINAL_ACCOUNT_NUMBER: undefined;
    VERIFY_WHATSAPP_NOTIFICATION: FromWhere | undefined;
    ZAVLO_TERMINAL: FromWhere | undefined;
    MANAGE_WHATSAPP_NUMBER: undefined;
    WHATSAPP_NUMBER_ACTION: undefined;
    PAYMENT_METHODS: (FromWhere & { defaultTab?: 'online' | 'offline' }) | undefined;
  }
}

export const routes = {
  [ROUTES.TRANSACTIONS]: lazy(() => import('./transactions')),
  [ROUTES.SETTELEMENT_DETAIL]: lazy(() => import('./settlement')),
  [ROUTES.ALL_TRANSACTIONS_HISTORY]: lazy(() => import('./history')),
  [ROUTES.WELCOME_TO_ZAVLO_TERMINAL]: lazy(() => import('./terminal/welcome')),
  [ROUTES.WHAT_IS_ZAVLO_TERMINAL]: lazy(() => import('./terminal/about')),
  [ROUTES.SETTLEMENT_ACCOUNT_DETAILS]: lazy(() => import('./terminal/bank')),
  [ROUTES.UPDATE_SETTLEMENT_ACCOUNT]: lazy(() => import('./terminal/bank/edit')),
  [ROUTES.ADD_WHATSAPP_NUMBERS]: lazy(() => import('./terminal/create')),
  [ROUTES.LINK_TERMINAL_ACCOUNT_NUMBER]: lazy(() => import('./terminal/link')),
  [ROUTES.VERIFY_WHATSAPP_NOTIFICATION]: lazy(() => import('./terminal/verify')),
  [ROUTES.ZAVLO_TERMINAL]: lazy(() => import('./terminal/account')),
  [ROUTES.MANAGE_WHATSAPP_NUMBER]: lazy(() => import('./terminal/numbers')),
  [ROUTES.WHATSAPP_NUMBER_ACTION]: lazy(() => import('./terminal/addNumber')),
  [ROUTES.PAYMENT_METHODS]: lazy(() => import('./methods')),
} satisfies AreaRoutes;
