import { navigateToRoute } from '@/navigation/core/navigate';
import { useInvoiceNotes } from '../api/queries';

/** Leads to the invoice notes, or straight to the first one that is to be written. Until it is known whether there are any, their page tells. */
export function useOpenInvoiceNotes(isEnabled: boolean) {
  const { answer, rows } = useInvoiceNotes(isEnabled);
  return () => navigateToRoute(answer && rows.length === 0 ? 'ADD_INVOICE_NOTE' : 'INVOICE_NOTE');
}
