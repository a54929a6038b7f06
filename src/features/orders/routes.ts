import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { InvoiceNoteRecord } from './types';

declare module '@/navigation/core/params' {
  interface RouteParams {
    ORDERS: undefined;
    /** A notification knows the id as a text. */
    ORDER_DETAILS: { id: number | string };
    INVOICE_NOTE: undefined;
    ADD_INVOICE_NOTE: undefined;
    EDIT_INVOICE_NOTE: { note: InvoiceNoteRecord };
  }
}

export const routes = {
  [ROUTES.ORDERS]: lazy(() => import('./list')),
  [ROUTES.INVOICE_NOTE]: lazy(() => import('./invoiceNotes')),
  [ROUTES.ADD_INVOICE_NOTE]: lazy(() => import('./invoiceNotes/AddInvoiceNote')),
  [ROUTES.EDIT_INVOICE_NOTE]: lazy(() => import('./invoiceNotes/EditInvoiceNote')),
  [ROUTES.ORDER_DETAILS]: lazy(() => import('./detail')),
} satisfies AreaRoutes;
