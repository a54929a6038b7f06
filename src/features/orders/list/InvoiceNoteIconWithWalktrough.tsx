import { NewsHint } from '@/components/account/NewsHint';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';

/** The way to the invoice notes, which tells once that there are some. */
export const InvoiceNoteIconWithWalktrough = () => (
  <NewsHint
    flag="invoice_note_walkthrough"
    title="Invoice Note"
    text="You can now create personalised invoice note. This is the general note that’ll be displayed on all of your invoices."
  >
    <Icon name="notebook" color={Colors.primary} />
  </NewsHint>
);
