import { navigateToRoute } from '@/navigation/core/navigate';
import { useInvoiceNotes } from '../api/queries';

/** Leads to the invoice notes, or straight to the first one that is to be written. Until it is known whether there are any, it is `disabled`. */
export function useOpenInvoiceNotes(isEnabled: boolean) {
  const { answer, rows, failed, refresh } = useInvoiceNotes(isEnabled);
  const action = () => {
    if (answer) navigateToRoute(rows.length > 0 ? 'INVOICE_NOTE' : 'ADD_INVOICE_NOTE');
    // So that the next press leads on.
    else refresh();
  };
  return { action, disabled: !answer && !failed };
}
