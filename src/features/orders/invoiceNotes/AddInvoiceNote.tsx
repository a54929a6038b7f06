import { useState } from 'react';
import { createInvoiceNote } from '../api/requests';
import { NoteForm } from './NoteForm';

export default function AddInvoiceNote() {
  const [isCancelled, setCancelled] = useState(false);
  return (
    <NoteForm
      title="Add Invoice Note"
      save={createInvoiceNote}
      saved="Note saved and activated successfully"
      action={{ title: 'Cancel', handlePress: () => setCancelled(true) }}
      isOver={isCancelled}
    />
  );
}
